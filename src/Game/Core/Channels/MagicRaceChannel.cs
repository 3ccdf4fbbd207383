using R3;

namespace Vantrel.Game.Core.Channels;

/// <summary>What the home screen shows of the race.</summary>
public sealed class MagicRaceChannel : SettingsAsset
{
    private Value<RaceState>? _raceState;
    private Value<int>? _playerRank;

    public required ActiveChannel ActiveChannel { get; set; }

    public required CountdownChannel CountdownChannel { get; set; }

    public int Round { get; set; }

    public bool AutoUpdateOnTimeOut { get; set; }

    public Value<RaceState> RaceState => _raceState ??= new();

    public Value<int> PlayerRank => _playerRank ??= new(1);

    public ReadOnlyValue<bool> IsActivated => ActiveChannel.IsActivated;

    public Value<TimeSpan> RemainingTime => CountdownChannel.RemainingTime;

    public bool IsTimeOut => CountdownChannel.IsTimeOut;

    public static string FormatTime(TimeSpan time) =>
        time <= TimeSpan.Zero ? "00:00:00" : time.Days == 0 ? time.ToString(@"hh\:mm\:ss") : $"{time.Days}d {time.Hours}h";

    public void StartCountdown() => CountdownChannel.Start();

    public void StopCountdown() => CountdownChannel.Stop();

    protected override void OnDisable()
    {
        _raceState?.Dispose();
        _playerRank?.Dispose();
        _raceState = null;
        _playerRank = null;
    }
}

public enum RaceState { NoJoin, Joined }

/// <summary>The last two standings of the race. Nothing in the game uses it.</summary>
public sealed class RaceProgressChannel : SettingsAsset
{
    public TimeSpan RemainingTime { get; set; }

    public int RaceTarget { get; set; }

    public IEnumerable<string> RacerNames { get; set; } = [];

    public IReadOnlyList<int>? PreviousRacerRanks { get; set; }

    public IReadOnlyList<int>? CurrentRacerRanks { get; set; }

    public void WriteProgress(IReadOnlyList<int> ranks)
    {
        PreviousRacerRanks = CurrentRacerRanks ?? ranks;
        CurrentRacerRanks = ranks;
    }
}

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
