namespace Vantrel.Game.Core.Views;

/// <summary>The standard exit of a dialog.</summary>
public sealed class PanelExitAnimation : AnimationFactory
{
    public required Group CanvasGroup { get; set; }

    public required Node Panel { get; set; }

    public override Tween Create() => Animations.DoPanelExit(Panel, CanvasGroup);
}
