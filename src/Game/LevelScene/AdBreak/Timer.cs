/*
 * Measures a run in OnUpdate, which stores the time gone by in _now; GetTimeNow derives the
 * seconds left from that value. StartTiming begins a run, and passing the target ends or repeats
 * it. Pausing stops the updates, so the rest stays frozen, and continuing adds the gap to
 * _offsetTime so that it does not count.
 */
namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>Runs for a number of seconds, on real time unless told otherwise. It pauses while the window is minimised.</summary>
public sealed class Timer : Component
{
    private double _timeStart;
    private double _offsetTime;
    private double _pauseTime;
    private float _timeTarget;
    private float _now;
    private bool _isRunning;
    private bool _isEnd;

    /// <summary>Called with the time in every frame while the timer runs.</summary>
    public Action<float>? UpdateEvent { get; set; }

    public Action? OnCompleted { get; set; }
    public bool IsLog { get; set; } = true;
    public bool IsIgnoreTimeScale { get; set; } = true;
    public bool IsRepeate { get; set; }

    /// <summary>When set, <see cref="UpdateEvent"/> gets the seconds that are left instead of those gone by.</summary>
    public bool IsDownNow { get; set; }

    public double TimeNow => IsIgnoreTimeScale ? Clock.RealTime : Clock.Time;

    public static Timer CreateTimer(string name) => new Node(name).Add(new Timer());

    public void StartTiming(
        float timeTarget,
        bool isDownNow = false,
        Action? onCompleted = null,
        Action<float>? update = null,
        bool isIgnoreTimeScale = true,
        bool isRepeate = false)
    {
        IsDownNow = isDownNow;
        IsIgnoreTimeScale = isIgnoreTimeScale;
        IsRepeate = isRepeate;
        // Omitted callbacks keep those of the run before, so a reused timer still calls them;
        // passing null does not clear them.
        OnCompleted = onCompleted ?? OnCompleted;
        UpdateEvent = update ?? UpdateEvent;
        _timeTarget = timeTarget;
        _isRunning = true;
        _isEnd = false;
        ReStartTimer();
    }

    protected override void OnUpdate()
    {
        if (!_isRunning)
            return;

        _now = (float)(TimeNow - _offsetTime - _timeStart);
        UpdateEvent?.Invoke(IsDownNow ? _timeTarget - _now : _now);
        // The run ends in the first frame past the target, so UpdateEvent can get slightly more
        // than _timeTarget, or a negative rest when IsDownNow is set.
        if (_now <= _timeTarget)
            return;

        OnCompleted?.Invoke();
        if (IsRepeate)
            ReStartTimer();
        else
            Destory();
    }

    /// <summary>The seconds that are left.</summary>
    public float GetTimeNow() => Math.Clamp(_timeTarget - _now, 0, Math.Max(0, _timeTarget));

    protected override void OnPause(bool paused)
    {
        if (paused)
            PauseTimer();
        else
            ConnitueTimer();
    }

    public void PauseTimer()
    {
        if (_isEnd)
        {
            Warn("计时已经结束！");
        }
        else if (_isRunning)
        {
            _isRunning = false;
            _pauseTime = TimeNow;
        }
    }

    public void ConnitueTimer()
    {
        if (_isEnd)
        {
            Warn("计时已经结束！请从新计时！");
        }
        else if (!_isRunning)
        {
            _isRunning = true;
            // Started at 100, paused at 110 and continued at 130, the offset is 20, so at 135 _now
            // becomes 135 - 20 - 100 = 15.
            _offsetTime = _offsetTime + TimeNow - _pauseTime;
        }
    }

    private void Warn(string text)
    {
        if (IsLog)
            Log.Warning(text);
    }

    public void ReStartTimer()
    {
        _timeStart = TimeNow;
        _offsetTime = 0;
        _now = 0;
    }

    public void ChangeTargetTime(float time)
    {
        // With a target of 0, GetTimeNow answers 0 at once, whatever _now holds, because both
        // limits of its clamp are then 0.
        _timeTarget = time;
        _timeStart = TimeNow;
    }

    /// <summary>Ends the run; the component stays.</summary>
    public void Destory()
    {
        // Once _isEnd is set, pausing or continuing only warns, until StartTiming clears it.
        _isRunning = false;
        _isEnd = true;
    }
}
