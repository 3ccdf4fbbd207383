using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Components;

/// <summary>
/// Measures the time really played, into a variable that others may read too. An advert suspends the play, and so does another window.
/// </summary>
public sealed class GameTimer(FloatVariable totalTime) : IResettable, IDisposable
{
    // A frame longer than this was spent loading or with the machine asleep, so it does not count as time played.
    private const float LongestFrame = 0.333333f;

    private readonly SerialSlot _running = new();

    public long TimeSeconds => (long)Math.Round(totalTime.Value);
    public long TimeMilliseconds => (long)Math.Round(totalTime.Value * 1000);

    public void Start(IGame? game)
    {
        totalTime.Value = 0;
        _running.Current = Observable.EveryUpdate(Frames.Update).Subscribe(_ =>
        {
            if (game is { IsStarted: true } && !game.IsHalted() && !Clock.IsSuspended && Clock.RealDelta <= LongestFrame)
                totalTime.Value += Clock.RealDelta;
        });
    }

    public void Reset()
    {
        _running.Current = Disposable.Empty;
        totalTime.Value = 0;
    }

    public void Dispose() => _running.Dispose();
}
