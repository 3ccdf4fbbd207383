namespace Vantrel.Game.LevelScene;

/// <summary>Puts its node above the root view, which the connector has opened by now. Dialogs that open later lie above both.</summary>
public sealed class AboveRootView : Component
{
    protected override void OnStart() => Node.SetAsLastSibling();
}
