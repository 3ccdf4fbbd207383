using Vantrel.Game.Core.Views;

namespace Vantrel.Game.Screens.Leaving;

/// <summary>The panel bounces in, and then the storm gathers behind it.</summary>
public class QuitConfirmEnterAnimation : AnimationFactory
{
    public required Node Panel { get; set; }

    public required Group PanelCanvasGroup { get; set; }

    public required Group DarkClouds { get; set; }

    public override Sequence Create()
    {
        var clouds = DarkClouds.Node.Rect();
        return Tweens.Sequence()
            .Append(Animations.DoPanelEnter(Panel, PanelCanvasGroup))
            .Append(DoDarkCloudsFadeIn())
            .Join(clouds.AnchoredMoveTo(clouds.AnchoredPosition, 0.5f).From(Vector2.Zero).Ease(Ease.OutBack));
    }

    public Tween DoDarkCloudsFadeIn() => DarkClouds.FadeTo(1, 0.3f).From(0);
}

/// <summary>The storm's entrance, after which the ad button begins to shake.</summary>
public sealed class GameOverEnterAnimation : QuitConfirmEnterAnimation
{
    public required TimelinePlayer PlayableDirector { get; set; }

    public override Sequence Create() => base.Create().AppendCallback(PlayableDirector.Play);
}
