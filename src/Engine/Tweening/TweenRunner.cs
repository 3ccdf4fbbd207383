/*
 * Drives tweens from two frame steps. A tween adds itself when constructed; the tweens step gives
 * time to those already shown, then shows newcomers with zero seconds, and the settle step shows
 * those made since. Ended tweens and steps of a sequence are dropped only after that.
 */
namespace Vantrel.Engine.Tweening;

/// <summary>Advances the tweens of one host once a frame, in the order in which they were made.</summary>
internal sealed class TweenRunner
{
    private static readonly HostLocal<TweenRunner> _current = new(() => new TweenRunner());

    private readonly List<Tween> _tweens = [];
    private int _shownCount;

    private TweenRunner()
    {
        FrameLoop.Add(FrameStep.Tweens, Update);
        FrameLoop.Add(FrameStep.Settle, ShowNew);
    }

    public static TweenRunner Current => _current.Value;

    public Tween[] Roots() => [.. _tweens.Where(IsRunningAlone)];

    public void Add(Tween tween) => _tweens.Add(tween);

    private void Update()
    {
        // Tweens made by callbacks in this loop land beyond the count, so they get no time before
        // their first show.
        for (var index = 0; index < _shownCount; index++)
            Advance(_tweens[index], _tweens[index].IsUnscaled ? Clock.UnscaledDelta : Clock.Delta);
        ShowNew();
    }

    private void ShowNew()
    {
        for (; _shownCount < _tweens.Count; _shownCount++)
            Advance(_tweens[_shownCount], 0);
        _tweens.RemoveAll(static tween => !IsRunningAlone(tween));
        _shownCount = _tweens.Count;
    }

    private static bool IsRunningAlone(Tween tween) => tween is { IsActive: true, Parent: null };

    private static void Advance(Tween tween, float seconds)
    {
        // A tween that throws is killed, so it neither stops the others nor throws again next
        // frame.
        try
        {
            if (IsRunningAlone(tween))
                tween.Advance(seconds);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            tween.Kill();
        }
    }
}
