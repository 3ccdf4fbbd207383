using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Tracking;

/// <summary>An analytics event as an asset, so that a control can be wired to send it without code. Nothing in the game uses it.</summary>
public sealed class ScriptableTrackEvent : SettingsAsset
{
    public ScriptableTracker ScriptableTracker { get; set; } = new();

    public string EventName { get; set; } = "";
    public EventParameter[] EventParameters { get; set; } = [];

    /// <summary>Evaluated when the event is sent, and put after the fixed ones.</summary>
    public ScriptableEventParameter[] ScriptableEventParameters { get; set; } = [];

    public void SendEvent()
    {
        if (string.IsNullOrWhiteSpace(EventName))
            throw new ArgumentException($"nameof{EventName} IsNullOrWhiteSpace");
        ScriptableTracker.SendEvent(EventName, GetEventParameters());
    }

    public EventParameter[] GetEventParameters() =>
        [.. EventParameters, .. ScriptableEventParameters.Select(parameter => parameter.GetEventParameter())];
}

/// <summary>A parameter whose value is looked up when its event is sent. Nothing in the game uses it.</summary>
public abstract class ScriptableEventParameter : SettingsAsset
{
    public string ParameterName { get; set; } = "";

    public abstract EventParameter GetEventParameter();
}

/// <summary>A parameter that reads a shared number. Nothing in the game uses it.</summary>
public sealed class IntEventParameter : ScriptableEventParameter
{
    public required IntReactiveChannel IntReactiveChannel { get; init; }

    public override EventParameter GetEventParameter() => (ParameterName, IntReactiveChannel.Value);
}

/// <summary>The <see cref="Tracker"/> as an asset, for other assets to send through. Nothing in the game uses it.</summary>
public sealed class ScriptableTracker : SettingsAsset
{
    public void SendEvent(string eventName, params EventParameter[] parameters) => Tracker.SendEvent(eventName, parameters);
}

/// <summary>A table of texts that several senders of an event can fill and read. Nothing in the game uses it.</summary>
public sealed class EventData_SO : SettingsAsset
{
    private readonly Dictionary<string, string> _values = [];

    public void SetParameterValue(string key, string value) => _values[key] = value;

    public string? GetParameterValue(string key) => _values.GetValueOrDefault(key);
}
