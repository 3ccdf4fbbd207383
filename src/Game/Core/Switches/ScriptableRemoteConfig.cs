using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Core.Switches;

/// <summary>What one value of a configuration key switches on, and the event that it raises.</summary>
public sealed record ControlChannels(string Value, IReadOnlyList<BoolReactiveChannel>? ActiveChannel = null, GameEvent? ActiveEvent = null)
{
    public bool IsValid => !string.IsNullOrWhiteSpace(Value);
}

/// <summary>Turns the value of a configuration key into switches and an event.</summary>
public class ScriptableRemoteConfig : SettingsAsset
{
    public required string ConfigKey { get; set; }

    public string DefaultValue { get; set; } = "";

    public IReadOnlyList<ControlChannels> ControlChannels { get; set; } = [];

    public virtual void ReadValue(string value)
    {
        if (ControlChannels.FirstOrDefault(channels => channels.Value == value) is { IsValid: true } match)
            HandleReadValue(match);
    }

    protected virtual void HandleReadValue(ControlChannels channels)
    {
        foreach (var channel in channels.ActiveChannel ?? [])
            channel.Value = true;
        channels.ActiveEvent?.Invoke();
    }
}
