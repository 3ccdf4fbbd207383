namespace Vantrel.Engine.Time;

/// <summary>The places in a frame at which the engine's systems run, in the order in which they come.</summary>
public enum FrameStep
{
    Window,
    Pointer,

    /// <summary>Once for each fixed step, like <see cref="Physics"/>.</summary>
    FixedStreams,
    Physics,
    Watchers,
    Tweens,
    Animation,
    Effects,
    Layout,
    AfterUpdateStreams,

    /// <summary>After the starts of new components: what was made this frame takes its first values.</summary>
    Settle,
    Draw,
    EndOfFrame,
}
