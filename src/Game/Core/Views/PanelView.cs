namespace Vantrel.Game.Core.Views;

/// <summary>A dialog whose panel bounces in and shrinks away. It takes input only in between.</summary>
public class PanelView : BaseView
{
    public Node Panel { get; set; } = null!;

    public bool IgnoreTimeScale { get; set; } = true;

    /// <summary>The enter or exit tween, while one runs.</summary>
    protected Tween? PanelTween { get; set; }

    /// <summary>The view's canvas group, which a panel must have because its animations fade it.</summary>
    protected Group PanelGroup =>
        CanvasGroup ?? throw new InvalidOperationException($"The panel \"{Node.Name}\" needs a group on its root.");

    public override async Task OnRouteEnterAsync()
    {
        DisableInteract();
        StopPanelAnimation();
        OnEnterQuery();
        var tween = Track(DoEnterAnimation());
        base.OnRouteEnterAsync().Detach();
        if (await tween.End(Token) == TweenEnd.Completed)
            EnableInteract();
    }

    /// <summary>Reads the route's query, before the panel shows.</summary>
    protected virtual void OnEnterQuery() { }

    protected virtual Tween DoEnterAnimation() => Animations.DoPanelEnter(Panel, PanelGroup);

    public override async Task OnRouteLeaveAsync()
    {
        if (!this.Alive())
            return;
        StopPanelAnimation();
        DisableInteract();
        if (await Track(DoExitAnimation()).End(Token) == TweenEnd.Completed)
            base.OnRouteLeaveAsync().Detach();
    }

    protected virtual Tween DoExitAnimation() => Animations.DoPanelExit(Panel, PanelGroup);

    /// <summary>Keeps the tween as <see cref="PanelTween"/> until it ends, and applies <see cref="IgnoreTimeScale"/> to it.</summary>
    protected Tween Track(Tween tween) => PanelTween = tween.Unscaled(IgnoreTimeScale).WhenKilled(() => PanelTween = null);

    protected void StopPanelAnimation() => PanelTween?.Kill();

    protected override void OnDestroy() => StopPanelAnimation();
}

/// <summary>Lets a view's template choose its enter or exit animation.</summary>
public abstract class AnimationFactory : Component
{
    public abstract Tween Create();
}

/// <summary>The standard exit of a dialog.</summary>
public sealed class PanelExitAnimation : AnimationFactory
{
    public required Group CanvasGroup { get; set; }

    public required Node Panel { get; set; }

    public override Tween Create() => Animations.DoPanelExit(Panel, CanvasGroup);
}
