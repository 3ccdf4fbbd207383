namespace Vantrel.Engine.Animation;

/// <summary>Advances the animated components of one step of the frame, in the order in which they were enabled.</summary>
internal sealed class AnimationRunner
{
    private static readonly HostLocal<AnimationRunner[]> _runners = new(() => [new(FrameStep.Animation), new(FrameStep.Effects)]);

    // A removed component is replaced by null until the end of the tick, so that one may be disabled while the list is being walked.
    private readonly List<AnimatedComponent?> _components = [];

    private AnimationRunner(FrameStep step)
    {
        FrameLoop.Add(step, () => Tick(onlyIfJustStarted: false));
        FrameLoop.Add(FrameStep.Settle, () => Tick(onlyIfJustStarted: true));
    }

    public static AnimationRunner For(FrameStep step) => _runners.Value[step == FrameStep.Animation ? 0 : 1];

    public void Add(AnimatedComponent component) => _components.Add(component);

    public void Remove(AnimatedComponent component)
    {
        if (_components.IndexOf(component) is >= 0 and var index)
            _components[index] = null;
    }

    private void Tick(bool onlyIfJustStarted)
    {
        for (var index = 0; index < _components.Count; index++)
        {
            try
            {
                _components[index]?.Tick(onlyIfJustStarted);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }

        _components.RemoveAll(static component => component is null);
    }
}
