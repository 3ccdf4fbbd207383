/*
 * Counts a level's seconds down and raises a time-out through TimeOutRaiser when none are left.
 * Bind comes before OnStart, because ticks do nothing without a game. OnStart adds a one-second
 * tick and a watch on the value that ticks, AddExtraTime and DecreaseTime all change. OnReset
 * drops both, so counting resumes only after another OnStart.
 */
using R3;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Components;

public interface ICountdown
{
    /// <summary>The seconds left.</summary>
    ReadOnlyValue<int> Time { get; }

    void AddExtraTime(int time);
    void DecreaseTime(int time);

    /// <summary>Holds the countdown for that many seconds.</summary>
    void Frozen(float time);
}

/// <summary>The level's time in whole seconds. It stops while the play is paused, lost or won, and ends the play at zero.</summary>
public sealed class Countdown : ICountdown, IGameComponent
{
    private const int LeastDebugTime = 5;

    private readonly Value<int> _time;
    private readonly Bag _running = new();
    private readonly IDisposable _debugSubscription;
    private IGame? _game;
    private int _frozenTime;

    public Countdown(int duration)
    {
        _time = new Value<int>(duration);
        // Stops at 5 seconds: with 8 left, a request for 10 takes 3. With 3 left the result is -2,
        // which DecreaseTime turns into 0.
        _debugSubscription = Broker.Default.Subscribe<ReduceTime>(
            message => DecreaseTime(Math.Min(message.Time, _time.Value - LeastDebugTime)));
    }

    public ReadOnlyValue<int> Time => _time;
    public IGameOverRaiser? TimeOutRaiser { get; set; }

    public void Bind(IGame game)
    {
        _game = game;
        _time.Value = game.Level.Duration;
    }

    public void OnStart()
    {
        Observable.Interval(TimeSpan.FromSeconds(1), Clock.GameTimer).Subscribe(_ => Tick()).AddTo(_running);
        // Tests for zero or less because DecreaseTime can jump past zero: 3 left minus 5 gives -2.
        _time.Where(time => time <= 0).Subscribe(_ => TimeOutRaiser?.RaiseGameOver(GameOverForm.TimeOut)).AddTo(_running);
    }

    private void Tick()
    {
        if (_game is null || _game.IsHalted() || _time.Value <= 0)
            return;
        // Comes after the halt check, so a pause does not use up frozen seconds.
        if (_frozenTime > 0)
        {
            _frozenTime--;
            return;
        }

        _time.Value--;
        Log.Info($"CountDown Timer--{_time.Value}");
    }

    public void AddExtraTime(int time) => _time.Value += Math.Max(0, time);

    public void DecreaseTime(int time) => _time.Value -= Math.Max(0, time);

    public void Frozen(float time)
    {
        // Replaces any hold still running instead of adding to it; halves round to the even
        // number, so 2.5 holds 2 ticks.
        if (_time.Value > 0)
            _frozenTime = (int)Math.Round(time);
    }

    public void OnReset()
    {
        _running.Clear();
        _frozenTime = 0;
        if (_game is not null)
            _time.Value = _game.Level.Duration;
    }

    public void OnRelease()
    {
        _running.Dispose();
        _debugSubscription.Dispose();
        _time.Dispose();
        _game = null;
    }
}
