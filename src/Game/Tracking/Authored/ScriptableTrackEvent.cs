using Vantrel.Framework.Sdks;

namespace Vantrel.Game.Tracking.Authored;

/// <summary>An analytics event as an asset, so that a control can be wired to send it without code.</summary>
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
