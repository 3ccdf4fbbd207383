namespace Vantrel.Engine.Animation;

/// <summary>Plays timelines on its node and on the nodes bound to it. After a stop or the end all values stay.</summary>
public sealed class TimelinePlayer : AnimatedComponent
{
    private readonly Dictionary<string, Node?> _bindings = [];
    private Playhead? _playhead;

    /// <summary>What <see cref="Play()"/> plays.</summary>
    public Timeline? Timeline { get; set; }

    public bool PlayOnActivation { get; set; }
    public bool IsPlaying { get; private set; }
    public float Duration => Timeline?.Duration ?? 0;

    /// <summary>What components of the template look up by id, such as their bar on another screen.</summary>
    public Dictionary<string, object?> References { get; } = [];

    /// <summary>Setting it shows that pose inside the call; the signals jumped over are not raised.</summary>
    public float Time
    {
        get => (float)(_playhead?.Time ?? 0);
        set
        {
            if (Timeline is null || !this.Alive())
                return;
            if (_playhead?.Timeline != Timeline)
                _playhead = new Playhead(Timeline, FindNode);
            _playhead.JumpTo(value);
            _playhead.Pose();
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        if (PlayOnActivation && !IsPlaying)
            Play();
    }

    public void Bind(string track, Node? node)
    {
        _bindings[track] = node;
        _playhead?.Unbind();
    }

    public void Play(Timeline? timeline)
    {
        Timeline = timeline;
        Play();
    }

    /// <summary>Starts from the beginning; on a node that is not yet active, as soon as it is.</summary>
    public void Play()
    {
        Stop();
        if (Timeline is null)
            return;
        _playhead = new Playhead(Timeline, FindNode);
        IsPlaying = true;
        HoldFirstFrame();
    }

    public void Stop()
    {
        IsPlaying = false;
        _playhead?.Abandon();
    }

    private Node? FindNode(string name) => _bindings.TryGetValue(name, out var bound) ? bound : name == "" ? Node : Node.Find(name);

    private protected override void Advance(float seconds)
    {
        if (IsPlaying && _playhead is { } playhead && playhead.Run(seconds) && playhead.IsAtEnd)
            IsPlaying = false;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Stop();
    }
}
