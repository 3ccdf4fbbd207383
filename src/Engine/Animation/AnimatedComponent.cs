namespace Vantrel.Engine.Animation;

/// <summary>A component that advances once a frame while it is enabled. When it starts, it is shown at time 0 in that frame.</summary>
public abstract class AnimatedComponent : Component
{
    private bool _hasJustStarted;

    /// <summary>Runs on unscaled time, so it keeps moving while the time scale is 0.</summary>
    public bool Unscaled { get; set; }

    private protected virtual FrameStep Step => FrameStep.Animation;

    protected override void OnEnable()
    {
        _hasJustStarted = true;
        AnimationRunner.For(Step).Add(this);
    }

    protected override void OnDisable() => AnimationRunner.For(Step).Remove(this);

    /// <summary>Makes the next tick advance by 0 seconds, so that the first pose is shown before anything moves.</summary>
    private protected void HoldFirstFrame() => _hasJustStarted = true;

    private protected abstract void Advance(float seconds);

    internal void Tick(bool onlyIfJustStarted)
    {
        if (onlyIfJustStarted && !_hasJustStarted)
            return;
        var seconds = _hasJustStarted ? 0 : Unscaled ? Clock.UnscaledDelta : Clock.Delta;
        _hasJustStarted = false;
        Advance(seconds);
    }
}
