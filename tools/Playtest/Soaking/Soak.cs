using Vantrel.Game.Core.Messages;
using Vantrel.Game.Lives;

namespace Vantrel.Playtest.Soaking;

/// <summary>
/// Hours of play from a fresh install, by turns aimless and purposeful, in search of errors, dead ends, counts below 0
/// and counts that the screen shows wrongly. The same seed and length give the same play.
/// </summary>
public sealed class Soak : IDisposable
{
    private const double ShareWithoutPaying = 0.3;
    private const int MeasuredWidth = 540, MeasuredHeight = 960;
    private const double BytesPerMegabyte = 1 << 20;

    /// <summary>Longer than any reward flies, and than the pause between two celebrations.</summary>
    private const double SecondsToRest = 5;

    /// <summary>Sprites keep their pixels of a larger window until some frames have shown the new size.</summary>
    private const int FramesToRepaint = 20;

    private static readonly double[] _framesPerSecond = [60, 60, 30, 30, 20, 12];

    private readonly TimeSpan _length;
    private readonly Playthrough _game;
    private readonly Session _session;
    private readonly Monkey _monkey;
    private readonly Wayfinder _wayfinder;
    private int _restarts;

    public Soak(TimeSpan length, PlaytestOptions options)
    {
        _length = length;
        _game = Playthrough.Start(options with { Prepare = options.Prepare + WatchLives });
        _session = new(_game, options.Seed);
        _monkey = new(_session);
        _wayfinder = new(_session, _monkey);
    }

    public event Action<Finding>? Found;

    /// <summary>
    /// A restart forgets whatever has leaked, and empties the caches. So the heap is compared between two long runs:
    /// the one that ends the first hour, and the whole second half of the soak.
    /// </summary>
    private bool MayRestart => _session.Played < _length / 2 && _session.Played.TotalMinutes is < 15 or > 65;

    /// <summary>The home screen waits for the player, bare or under the level-start screen with which its celebrations end.</summary>
    private bool IsWaitingAtHome => _game.Scene == "Home" && !Scenes.IsChanging
        && (_wayfinder.IsHome || _game.Route?.EndsWith("/SelectBoosters", StringComparison.Ordinal) == true);

    /// <summary>
    /// The lives refuse to go below 0, so a life too few shows only as a level that is played without one. Only a retry may be free.
    /// </summary>
    private void WatchLives() => Broker.Default.Subscribe<GameUI.Play>(play =>
    {
        var isFreeRetry = _game.Scene != "Home" && _game.Shown.IsUnlimitedPowerWhenOver;
        if (!isFreeRetry && !PowerManager.Instance.HasPower)
            Report(FindingKind.NegativeCount, $"Level {play.LevelId} is started without a life");
    });

    /// <summary>Plays on until that much time has been played in all.</summary>
    public SoakReport RunUntil(TimeSpan played)
    {
        while (_session.Played < played)
            Watch(PlayRound);
        Watch(PrepareMeasuring);
        var heap = GC.GetTotalMemory(forceFullCollection: true) / BytesPerMegabyte;
        return new(_session.Played, _game.Player.MainGameLevel, _restarts, heap, _session.Screens);
    }

    /// <summary>
    /// Sets one window size and unloads unused sprites before the heap is measured. Otherwise the size of the painted sprites and
    /// the filling of their cache would blur its growth.
    /// </summary>
    private void PrepareMeasuring()
    {
        Screen.Resize(MeasuredWidth, MeasuredHeight);
        _session.Wait(1);
        for (var frame = 0; frame < FramesToRepaint; frame++)
            Scenery.Current.Compose();
        Inspect();
        Sprite.UnloadUnused();
    }

    private void Watch(Action play)
    {
        try
        {
            play();
        }
        catch (DeadEndException deadEnd)
        {
            Report(FindingKind.DeadEnd, deadEnd.Message);
            Watch(Restart);
        }
        catch (Exception error)
        {
            Report(FindingKind.Error, error is PlaytestException ? error.Message : error.ToString());
            App.ReportMinimised(false);
            App.ReportFocus(true);
        }

        _game.ForgetLog();
    }

    private void PlayRound()
    {
        _session.FrameSeconds = 1 / _session.OneOf(_framesPerSecond);
        _monkey.MayPay = _session.Played > _length * ShareWithoutPaying;
        FoolAround(_session.OneOf(2, 5, 15, 30));
        if (MayRestart && _session.Chance(0.15))
        {
            Restart();
            return;
        }

        _wayfinder.ReachHomeOrLevel();
        CompareCountsAtRest();
        if (_session.Chance(0.6))
            FoolAround(_wayfinder.IsPlaying ? 10 : _session.OneOf(10, 60, 180));
        _wayfinder.ReachLevel();
        _wayfinder.Play(_session.Played + TimeSpan.FromSeconds(_session.OneOf(5, 20, 600, 600)));
        Inspect();
    }

    private void FoolAround(double seconds)
    {
        for (var end = _session.Played + TimeSpan.FromSeconds(seconds); _session.Played < end;)
        {
            _monkey.Act();
            if (_session.Chance(0.25))
                Inspect();
        }
    }

    private void Restart()
    {
        var away = _monkey.TimeAway() * _session.OneOf(0, 1, 1, -1);
        _session.Note($"restart, {away} later");
        _restarts++;
        _game.Restart(away);
    }

    /// <summary>Nothing is painted without a window, so that is tried here as well.</summary>
    private void Inspect()
    {
        Scenery.Current.Compose();

        // Asking for a count reads its file, which must not happen before the game itself does it.
        if (_game.Scene is not ("Start" or "Loading") && Counts.BelowZero(_game).FirstOrDefault() is { } count)
            Report(FindingKind.NegativeCount, count);
        CompareCountsAtRest();
    }

    /// <summary>A difference may be a reward on its way, so it counts only if it outlasts a rest.</summary>
    private void CompareCountsAtRest()
    {
        if (!IsWaitingAtHome || !Counts.ShownWrongly(_game).Any())
            return;

        _session.Note("wait for the counts to arrive");
        _session.Wait(SecondsToRest);
        if (IsWaitingAtHome && Counts.ShownWrongly(_game).FirstOrDefault() is { } count)
            Report(FindingKind.WrongCount, count);
    }

    private void Report(FindingKind kind, string text) => Found?.Invoke(new(kind, text, _session.LastActions));

    public void Dispose() => Watch(_game.Dispose);
}
