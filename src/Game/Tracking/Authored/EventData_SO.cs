namespace Vantrel.Game.Tracking.Authored;

/// <summary>A table of texts that several senders of an event can fill and read.</summary>
public sealed class EventData_SO : SettingsAsset
{
    private readonly Dictionary<string, string> _values = [];

    public void SetParameterValue(string key, string value) => _values[key] = value;

    public string? GetParameterValue(string key) => _values.GetValueOrDefault(key);
}
