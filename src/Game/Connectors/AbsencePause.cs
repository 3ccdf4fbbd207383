namespace Vantrel.Game.Connectors;

/// <summary>
/// Lets a level or the tutorial wait while the player is in another window. Once the scene is being left it does not, because the home
/// screen plays on.
/// </summary>
public sealed class AbsencePause(PlayConnector scene) : Component
{
    private readonly SerialSlot _suspension = new();

    protected override void OnUpdate()
    {
        var isAway = !App.HasFocus && !scene.IsLeaving;
        if (!isAway)
            _suspension.Clear();
        else
            _suspension.Current ??= Clock.Suspend();
    }

    protected override void OnDestroy() => _suspension.Dispose();
}
