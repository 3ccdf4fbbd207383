namespace Vantrel.Game.LevelScene;

/// <summary>Keeps its node between the root view, which the connector has opened by now, and every dialog that comes later.</summary>
public sealed class AboveRootView : Component
{
    protected override void OnStart() => Node.SetAsLastSibling();
}
