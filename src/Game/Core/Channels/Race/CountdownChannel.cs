using R3;
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Core.Channels.Race;

/// <summary>A shared time span that runs down by the second on the wall clock, once its owner has started it.</summary>
public sealed class CountdownChannel : ReactiveChannel<TimeSpan>
{
    private static readonly TimeSpan _oneSecond = TimeSpan.FromSeconds(1);

    private readonly SerialSlot _ticks = new();
    private DateTime _changedAt;

    public Value<TimeSpan> RemainingTime => ReactiveProperty;

    public bool IsTimeOut => Value < _oneSecond;

    public void Start() => _ticks.Current = Disposable.Combine(
        RemainingTime.Subscribe(_ => _changedAt = Clock.UtcNow),
        Observable.Interval(_oneSecond, Clock.RealTimer).Subscribe(_ => Tick()));

    /// <summary>While the machine sleeps no tick comes, so the next one takes off all the time that has passed.</summary>
    private void Tick()
    {
        var seconds = Math.Max(1, Math.Floor((Clock.UtcNow - _changedAt).TotalSeconds));
        Value = TimeSpan.FromSeconds(Math.Max(0, Value.TotalSeconds - seconds));
    }

    public void Stop() => _ticks.Clear();

    protected override void OnDisable()
    {
        Stop();
        base.OnDisable();
    }
}
