/*
 * Gathers the race's state, rank, switch and countdown behind one asset for the screen to watch.
 * State and rank are created on first read and dropped by OnDisable, so a later read gives a new
 * object that needs new subscriptions.
 */
namespace Vantrel.Game.Core.Channels.Race;

public enum RaceState { NoJoin, Joined }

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

    /// <summary>
    /// Days switch the format: 23:59:59 gives "23:59:59", while 27 hours 20 minutes gives "1d 3h",
    /// dropping the minutes.
    /// </summary>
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
