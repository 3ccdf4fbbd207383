namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>Runs for a number of seconds, on real time unless told otherwise. It stands while the window is minimised.</summary>
public sealed class Timer : Component
{
    private double _timeStart;
    private double _offsetTime;
    private double _pauseTime;
    private float _timeTarget;
    private float _now;
    private bool _isRunning;
    private bool _isEnd;

    /// <summary>Told the time in every frame of a run.</summary>
    public Action<float>? UpdateEvent { get; set; }

    public Action? OnCompleted { get; set; }
    public bool IsLog { get; set; } = true;
    public bool IsIgnoreTimeScale { get; set; } = true;
    public bool IsRepeate { get; set; }

    /// <summary>Tells the seconds that are left in place of those gone by.</summary>
    public bool IsDownNow { get; set; }

    public double TimeNow => IsIgnoreTimeScale ? Clock.RealTime : Clock.Time;

    public static Timer CreateTimer(string name) => new Node(name).Add(new Timer());

    public void StartTiming(
        float timeTarget, bool isDownNow = false, Action? onCompleted = null, Action<float>? update = null, bool isIgnoreTimeScale = true, bool isRepeate = false)
    {
        (IsDownNow, IsIgnoreTimeScale, IsRepeate) = (isDownNow, isIgnoreTimeScale, isRepeate);
        (OnCompleted, UpdateEvent) = (onCompleted ?? OnCompleted, update ?? UpdateEvent);
        (_timeTarget, _isRunning, _isEnd) = (timeTarget, true, false);
        ReStartTimer();
    }

    protected override void OnUpdate()
    {
        if (!_isRunning)
            return;

        _now = (float)(TimeNow - _offsetTime - _timeStart);
        UpdateEvent?.Invoke(IsDownNow ? _timeTarget - _now : _now);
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
            Warn("计时已经结束！");
        else if (_isRunning)
            (_isRunning, _pauseTime) = (false, TimeNow);
    }

    public void ConnitueTimer()
    {
        if (_isEnd)
            Warn("计时已经结束！请从新计时！");
        else if (!_isRunning)
            (_isRunning, _offsetTime) = (true, _offsetTime + TimeNow - _pauseTime);
    }

    private void Warn(string text)
    {
        if (IsLog)
            Log.Warning(text);
    }

    public void ReStartTimer() => (_timeStart, _offsetTime, _now) = (TimeNow, 0, 0);

    public void ChangeTargetTime(float time) => (_timeTarget, _timeStart) = (time, TimeNow);

    /// <summary>Ends the run; the component stays.</summary>
    public void Destory() => (_isRunning, _isEnd) = (false, true);
}
