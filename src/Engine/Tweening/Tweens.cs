/*
 * Builds value tweens and ends them in bulk. Overloads with a fixed start wrap it in a reader and
 * go through those that take one; construction enrols the tween with the current runner, so no
 * separate start call is needed. Ending by target searches that runner.
 */
namespace Vantrel.Engine.Tweening;

/// <summary>Makes tweens of plain values, and ends tweens that nobody holds.</summary>
public static class Tweens
{
    public static Sequence Sequence() => new();

    /// <summary>A tween that only takes time.</summary>
    public static Tween Interval(float seconds) => To(0f, 1f, seconds, static _ => { });

    public static Tween After(float seconds, Action? callback) => Interval(seconds).WhenCompleted(callback);

    public static ValueTween<float> To(float from, float to, float duration, Action<float> write) => To(() => from, write, to, duration);

    public static ValueTween<int> To(int from, int to, float duration, Action<int> write) => To(() => from, write, to, duration);

    /// <summary>
    /// The blend accepts shares above 1, as incremental loops need: from 0 to 10, a second round at
    /// progress 0.5 blends at 1.5 and writes 15.
    /// </summary>
    public static ValueTween<float> To(Func<float> read, Action<float> write, float end, float duration, object? target = null) =>
        new(target, read, write, end, duration, float.Lerp);

    /// <summary>
    /// Halves round to the even number: from 0 to 5, a share of 0.5 gives 2.5 and writes 2.
    /// </summary>
    public static ValueTween<int> To(Func<int> read, Action<int> write, int end, float duration, object? target = null) =>
        new(target, read, write, end, duration, static (from, to, share) => (int)Math.Round(double.Lerp(from, to, share)));

    public static ValueTween<Vector2> To(Func<Vector2> read, Action<Vector2> write, Vector2 end, float duration, object? target = null) =>
        new(target, read, write, end, duration, Vector2.Lerp);

    public static ValueTween<Vector3> To(Func<Vector3> read, Action<Vector3> write, Vector3 end, float duration, object? target = null) =>
        new(target, read, write, end, duration, Vector3.Lerp);

    /// <summary>Kills the tweens of this target that are not steps of a sequence, and says how many they were.</summary>
    public static int Kill(object? target, bool complete = false)
    {
        var tweens = Of(target);
        foreach (var tween in tweens)
            tween.Kill(complete);
        return tweens.Length;
    }

    internal static void Kill(Tween[] tweens, bool complete, bool callbacks)
    {
        foreach (var tween in tweens)
        {
            // Completing skips an endless tween and can leave one alive that its callback
            // restarted, so the kill still follows.
            if (complete)
                tween.Complete(callbacks);
            tween.Kill();
        }
    }

    private static Tween[] Of(object? target) =>
        target is null ? [] : Array.FindAll(TweenRunner.Current.Roots(), tween => ReferenceEquals(tween.Target, target));
}
