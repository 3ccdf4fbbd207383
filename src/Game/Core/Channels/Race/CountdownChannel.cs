using R3;
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Core.Channels.Race;

/// <summary>A shared time span that runs down by the second on real time, once its owner has started it.</summary>
public sealed class CountdownChannel : ReactiveChannel<TimeSpan>
{
    private static readonly TimeSpan _oneSecond = TimeSpan.FromSeconds(1);

    private readonly SerialSlot _ticks = new();

    public Value<TimeSpan> RemainingTime => ReactiveProperty;

    public bool IsTimeOut => Value < _oneSecond;

    public void Start() => _ticks.Current = Observable.Interval(_oneSecond, Clock.RealTimer)
        .Subscribe(_ => Value = Value > _oneSecond ? Value - _oneSecond : TimeSpan.Zero);

    public void Stop() => _ticks.Clear();

    protected override void OnDisable()
    {
        Stop();
        base.OnDisable();
    }
}
