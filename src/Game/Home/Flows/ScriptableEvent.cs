namespace Vantrel.Game.Home.Flows;

/// <summary>An event as an asset, which scenes, views and timelines share.</summary>
public class ScriptableEvent : SettingsAsset
{
    public event EventHandler? RaiseEvent;

    public void Raise() => OnRaiseEvent();

    protected virtual void OnRaiseEvent() => RaiseEvent?.Invoke(this, EventArgs.Empty);
}
