using Vantrel.Framework.Sdks;

namespace Vantrel.Game.Tracking.Authored;

/// <summary>The <see cref="Tracker"/> as an asset, for other assets to send through.</summary>
public sealed class ScriptableTracker : SettingsAsset
{
    public void SendEvent(string eventName, params EventParameter[] parameters) => Tracker.SendEvent(eventName, parameters);
}
