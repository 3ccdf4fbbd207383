namespace Vantrel.Engine.Animation;

/// <summary>A component that moves on by itself while it is enabled. What starts is shown at time 0 in the same frame.</summary>
public abstract class AnimatedComponent : Component
{
    private bool _hasJustStarted;

    /// <summary>Goes on while scaled time stands.</summary>
    public bool Unscaled { get; set; }

    private protected virtual FrameStep Step => FrameStep.Animation;

    protected override void OnEnable()
    {
        _hasJustStarted = true;
        AnimationRunner.For(Step).Add(this);
    }

    protected override void OnDisable() => AnimationRunner.For(Step).Remove(this);

    /// <summary>Makes the next move one of no time.</summary>
    private protected void HoldFirstFrame() => _hasJustStarted = true;

    private protected abstract void Advance(float seconds);

    internal void Tick(bool onlyIfJustStarted)
    {
        if (onlyIfJustStarted && !_hasJustStarted) return;
        var seconds = _hasJustStarted ? 0 : Unscaled ? Clock.UnscaledDelta : Clock.Delta;
        _hasJustStarted = false;
        Advance(seconds);
    }
}
