namespace Vantrel.Engine.Tweening;

public enum TweenEnd { Completed, Killed, Cancelled }

public enum LoopKind { Restart, Yoyo, Incremental }

/// <summary>
/// A change over time that plays by itself, alone or as a step of a <see cref="Sequence"/>.
/// It is first shown in the frame in which it was made; its time counts from the next one.
/// </summary>
public abstract class Tween
{
    /// <summary>Frame times never add up to an authored time exactly, so a time within this many seconds counts as reached.</summary>
    internal const double Tolerance = 2e-5;

    private List<TaskCompletionSource<TweenEnd>>? _waiters;
    private double _time;
    private int _round;
    private int _interruptions;
    private bool _hasEntered;
    private bool _hasReadStart;

    private protected Tween(object? target, Ease ease)
    {
        Target = target;
        NamedEase = ease;
        TweenRunner.Current.Add(this);
    }

    /// <summary>Runs after the delay, just before the start values are read.</summary>
    public Action? OnStart { get; set; }
    public Action? OnUpdate { get; set; }
    public Action? OnComplete { get; set; }

    /// <summary>Runs once, however the tween ends, and inside the call that ends it.</summary>
    public Action? OnKill { get; set; }

    /// <summary>What the tween moves. When that is destroyed, the tween is killed.</summary>
    public object? Target { get; internal set; }

    /// <summary>The length of one round, without the delay.</summary>
    public abstract float Duration { get; }

    public bool IsActive { get; private set; } = true;
    public bool IsPaused { get; private set; }
    public bool IsComplete { get; private set; }
    public bool IsPlaying => IsActive && !IsPaused && !IsComplete;

    /// <summary>While this is set the tween starts over at its end; clear it to let the current run be the last.</summary>
    public bool RestartAtEnd { get; set; }

    internal Sequence? Parent { get; set; }
    internal float DelayTime { get; set; }
    internal int Rounds { get; set; } = 1;
    internal LoopKind LoopKind { get; set; }
    internal bool IsEndless { get; set; }
    internal bool IsUnscaled { get; set; }
    internal Ease NamedEase { get; set; }
    internal Curve? EaseCurve { get; set; }
    internal TweenLink? Link { get; set; }

    /// <summary>Raised after the kill callbacks, for owners that must not depend on the replaceable <see cref="OnKill"/>.</summary>
    internal Action<Tween>? Killed { get; set; }

    internal double EndTime => Rounds <= 0 ? 0 : IsEndless ? double.PositiveInfinity : DelayTime + (double)Duration * Rounds;
    internal bool HasEntered => _hasEntered;

    private bool RunsAgain => RestartAtEnd || Parent is { HasRoundsLeft: true } or { RunsAgain: true };
    private bool HasRoundsLeft => IsEndless || _round < Rounds - 1;
    private bool HasLostTarget => Target is IDestructible { IsDestroyed: true };

    public void Pause()
    {
        IsPaused = true;
        _interruptions++;
    }

    public void Play() => IsPaused = false;

    public void Restart() => Goto(0, play: true);

    /// <summary>Shows the pose at a time after the delay. Callbacks on the way do not run.</summary>
    public void Goto(float time, bool play = false)
    {
        if (!IsActive)
            return;
        IsPaused = !play;
        _interruptions++;
        _time = DelayTime + Math.Max(0, time);
        Seek(_time, new Pass(this, callbacks: false));
    }

    /// <summary>Jumps to the end and ends as completed. Without <paramref name="callbacks"/> only the kill callbacks run.</summary>
    public void Complete(bool callbacks = true)
    {
        if (!IsActive || IsComplete || IsEndless)
            return;
        RestartAtEnd = false;
        _interruptions++;
        _time = EndTime;
        var interruptions = _interruptions;
        Seek(_time, new Pass(this, callbacks, isUnstoppable: true));
        if (IsActive && !IsComplete && (interruptions == _interruptions || _time >= EndTime))
            Finish(callbacks);
    }

    public void Kill(bool complete = false)
    {
        if (complete)
            Complete();
        if (!IsActive)
            return;
        IsActive = false;
        _interruptions++;
        KillSteps();
        Raise(OnKill);
        Link?.Forget(this);
        Killed?.Invoke(this);
        ResumeWaiters();
    }

    /// <summary>Waits until the tween has ended and says how. Cancelling ends only the wait.</summary>
    public async Task<TweenEnd> End(CancellationToken token = default)
    {
        if (token.IsCancellationRequested)
            return TweenEnd.Cancelled;
        if (!IsActive || IsComplete)
            return Outcome;
        var waiter = new TaskCompletionSource<TweenEnd>();
        (_waiters ??= []).Add(waiter);
        using var cancellation = token.Register(() => waiter.TrySetResult(TweenEnd.Cancelled));
        return await waiter.Task;
    }

    private TweenEnd Outcome => IsComplete ? TweenEnd.Completed : TweenEnd.Killed;

    private void ResumeWaiters()
    {
        var waiters = _waiters;
        var outcome = Outcome;
        _waiters = null;
        if (waiters is null)
            return;
        foreach (var waiter in waiters)
            waiter.TrySetResult(outcome);
    }

    /// <summary>One frame of a tween that is not a step of a sequence.</summary>
    internal void Advance(float seconds)
    {
        if (HasLostTarget || Link?.Breaks(this) == true)
            Kill();
        if (!IsPlaying)
            return;
        _time += seconds;
        var pass = new Pass(this, callbacks: true);
        Seek(_time, pass);
        if (pass.IsInterrupted || _time < EndTime - Tolerance)
            return;
        if (RestartAtEnd)
            Restart();
        else
            Finish(callbacks: true);
    }

    /// <summary>Shows the pose at a time that includes the delay, passing through the end of every round on the way.</summary>
    internal void Seek(double time, Pass pass)
    {
        if (HasLostTarget)
            Kill();
        if (!IsActive || Rounds <= 0)
            return;
        if (time < EndTime - Tolerance)
            IsComplete = false;
        if (time < DelayTime - Tolerance)
            Rewind(pass);
        else if (Enter(pass) && ShowRounds(time, pass) && pass.Callbacks)
            Raise(OnUpdate);
    }

    /// <summary>Takes back all that was shown, so that the tween can run again.</summary>
    internal void Rewind(Pass pass)
    {
        if (!_hasEntered || !IsActive || HasLostTarget)
            return;
        _hasEntered = false;
        IsComplete = false;
        _round = 0;
        Undo(pass.Silent);
    }

    private bool Enter(Pass pass)
    {
        if (!_hasEntered)
        {
            _hasEntered = true;
            if (pass.Callbacks)
                Raise(OnStart);
            if (HasLostTarget)
                Kill();
            if (!IsActive || pass.IsInterrupted)
                return false;
        }

        if (!_hasReadStart)
            ReadStart();
        _hasReadStart = true;
        return true;
    }

    private bool ShowRounds(double time, Pass pass)
    {
        var isAtEnd = time >= EndTime - Tolerance || Duration <= 0;
        var rounds = isAtEnd ? Rounds : Math.Max(0, time - DelayTime) / Duration;
        var round = isAtEnd ? Rounds - 1 : (int)(rounds + Tolerance / Duration);
        if (!IsEndless)
            round = Math.Min(round, Rounds - 1);
        for (_round = Math.Min(_round, round); _round < round; _round++)
        {
            if (!ShowRound(1, pass))
                return false;
            if (LoopKind != LoopKind.Yoyo)
                StartOver(pass.Silent);
        }

        return ShowRound((float)Math.Clamp(rounds - round, 0, 1), pass);
    }

    private bool ShowRound(float share, Pass pass)
    {
        if (LoopKind == LoopKind.Yoyo && _round % 2 == 1)
            share = 1 - share;
        var progress = EaseCurve?.Evaluate(share * CurveLength(EaseCurve)) ?? NamedEase.At(share);
        Show(progress, LoopKind == LoopKind.Incremental ? _round : 0, pass);
        return IsActive && !pass.IsInterrupted;
    }

    private static float CurveLength(Curve curve) => curve.Keys.Count == 0 ? 1 : curve.Keys[^1].Time;

    internal void Finish(bool callbacks)
    {
        IsComplete = true;
        if (callbacks)
            Raise(OnComplete);

        // The callback may have started it over.
        if (!IsComplete)
            return;
        if (RunsAgain)
            ResumeWaiters();
        else
            Kill();
    }

    /// <summary>Makes the next run go on from the values that it finds.</summary>
    internal virtual void ForgetStart()
    {
        _hasEntered = false;
        _hasReadStart = false;
        IsComplete = false;
        _round = 0;
    }

    private protected virtual void ReadStart() { }

    private protected abstract void Show(float progress, int roundsBefore, Pass pass);

    private protected virtual void Undo(Pass pass) => Show(0, 0, pass);

    private protected virtual void StartOver(Pass pass) { }

    private protected virtual void KillSteps() { }

    private static void Raise(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    /// <summary>One walk through a tween and its steps. It stops when a callback pauses, moves or kills the tween.</summary>
    internal readonly struct Pass(Tween root, bool callbacks, bool isUnstoppable = false)
    {
        private readonly int _interruptions = root._interruptions;

        public bool Callbacks { get; private init; } = callbacks;
        public bool IsInterrupted => !root.IsActive || !isUnstoppable && _interruptions != root._interruptions;
        public Pass Silent => this with { Callbacks = false };
    }
}
