namespace Vantrel.Game.Home.Flows;

/// <summary>
/// An event as an asset, which scenes, views and timelines share. A listener that throws is logged, and the others still hear.
/// </summary>
public class ScriptableEvent : SettingsAsset
{
    public event EventHandler? RaiseEvent;

    public void Raise() => OnRaiseEvent();

    protected virtual void OnRaiseEvent()
    {
        foreach (var listener in Delegate.EnumerateInvocationList(RaiseEvent))
            Log.Guard(() => listener(this, EventArgs.Empty));
    }
}
