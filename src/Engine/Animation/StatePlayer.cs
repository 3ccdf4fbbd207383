namespace Vantrel.Engine.Animation;

/// <summary>Plays one named state at a time. While it is enabled it owns the properties which that state drives.</summary>
/// <example><code>
/// new StatePlayer
/// {
///     DefaultState = "Enter",
///     States = [new(enter) { Next = "Hover" }, new(hover) { Loops = true }, new(exit) { When = player => player.GetBool("Done") }],
/// }
/// </code></example>
public sealed class StatePlayer : AnimatedComponent
{
    private readonly Dictionary<string, float> _parameters = [];
    private readonly HashSet<string> _statesWhoseConditionHolds = [];
    private AnimationState? _state;
    private Playhead? _playhead;

    /// <summary>Exchanging the states of an enabled player starts the default state of the new ones.</summary>
    public IReadOnlyList<AnimationState> States
    {
        get;
        set
        {
            field = value;
            if (_state is null)
                return;
            Leave();
            PlayDefault();
        }
    } = [];

    /// <summary>The state that starts whenever the player is enabled; without one it waits to be told.</summary>
    public string? DefaultState { get; set; }

    public float Speed { get; set; } = 1;
    public string? CurrentState => _state?.Name;
    public bool IsPlaying => _state is not null && (_state.Loops || _playhead is { IsAtEnd: false });

    /// <summary>The length of the state that plays, or else of the default or first one.</summary>
    public float ClipLength => (_state ?? Find(DefaultState) ?? States.FirstOrDefault())?.Timeline.Duration ?? 0;

    /// <summary>A player that runs one timeline whenever it is enabled.</summary>
    public static StatePlayer Once(Timeline timeline) => new() { States = [timeline], DefaultState = timeline.Name };

    /// <summary>A player that repeats one timeline for as long as it is enabled.</summary>
    public static StatePlayer Looping(Timeline timeline) =>
        new() { States = [new(timeline) { Loops = true }], DefaultState = timeline.Name };

    protected override void OnEnable()
    {
        base.OnEnable();
        if (_state is null)
            PlayDefault();
    }

    private void PlayDefault()
    {
        if (Find(DefaultState) is { } state)
            Enter(state, 0);
    }

    /// <summary>Starts a state at a share of its length: 1 shows its final pose.</summary>
    public void Play(string state, float at = 0)
    {
        if (Find(state) is { } found)
            Enter(found, at);
        else if (this.Alive())
            Log.Warning($"\"{Node.Name}\" has no animation state \"{state}\".");
    }

    /// <summary>Shows the pose inside the call instead of later in the frame.</summary>
    public void Evaluate()
    {
        FollowConditions();
        _playhead?.Pose();
    }

    public void SetBool(string name, bool value) => _parameters[name] = value ? 1 : 0;

    public void SetInt(string name, int value) => _parameters[name] = value;

    public void SetFloat(string name, float value) => _parameters[name] = value;

    public bool GetBool(string name) => GetFloat(name) != 0;

    public int GetInt(string name) => (int)GetFloat(name);

    public float GetFloat(string name) => _parameters.GetValueOrDefault(name);

    private AnimationState? Find(string? name) => States.FirstOrDefault(state => state.Name == name);

    private void Enter(AnimationState state, float at)
    {
        Leave();
        _state = state;
        _playhead = new Playhead(state.Timeline, path => path == "" ? Node : Node.Find(path));
        _playhead.JumpTo(at * state.Timeline.Duration);
        HoldFirstFrame();
        state.Entered?.Invoke(this);
    }

    private void Leave()
    {
        var state = _state;
        _playhead?.Abandon();
        _state = null;
        _playhead = null;
        state?.Left?.Invoke(this);
    }

    private protected override void Advance(float seconds)
    {
        if (FollowConditions())
            return;
        if (_state is not { } state || _playhead is not { } playhead)
            return;
        var step = Math.Max(0, seconds * Speed);
        var beyondEnd = playhead.Time + step - state.Timeline.Duration;
        if (!playhead.Run(step) || !playhead.IsAtEnd)
            return;
        if (state.Next is { } next)
        {
            Play(next);
        }
        else if (state is { Loops: true, Timeline.Duration: > 0 })
        {
            playhead.JumpTo(0);
            playhead.Run(Math.Max(0, beyondEnd) % state.Timeline.Duration);
        }
    }

    private bool FollowConditions()
    {
        AnimationState? due = null;
        for (var index = 0; index < States.Count; index++)
        {
            var state = States[index];
            if (state.When?.Invoke(this) != true)
                _statesWhoseConditionHolds.Remove(state.Name);
            else if (_statesWhoseConditionHolds.Add(state.Name))
                due ??= state;
        }

        if (due is null || ReferenceEquals(due, _state))
            return false;
        Enter(due, 0);
        _playhead?.Pose();
        return true;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _statesWhoseConditionHolds.Clear();
        Leave();
    }
}
