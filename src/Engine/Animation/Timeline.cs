namespace Vantrel.Engine.Animation;

/// <summary>Finds the node that a track's name stands for; null skips the track.</summary>
public delegate Node? NodeFinder(string name);

/// <summary>
/// Keyed values and signals over a length of time, for a <see cref="TimelinePlayer"/> or as a state of a <see cref="StatePlayer"/>.
/// <c>On</c> names the node of the tracks that follow; they are found in <see cref="TimelineTracks"/>.
/// </summary>
/// <example><code>
/// new Timeline("Open", 1.5f)
///     .On("Chest").Scale((0, 0.3f), (0.5f, 1, Ease.OutBack)).Alpha((0, 0), (0.2f, 1))
///     .On("Chest/Light").Burst(0.5f)
///     .On("").Signal&lt;ChestView&gt;(0.6f, view => view.ShowReward())
/// </code></example>
public sealed class Timeline(string name, float duration)
{
    private Func<NodeFinder, Node?> _target = static find => find("");

    public string Name => name;
    public float Duration => duration;

    internal List<TimelineTrack> Tracks { get; } = [];
    internal List<TimelineCue> Cues { get; } = [];
    internal List<TimelineLoop> Loops { get; } = [];

    /// <summary>Each answers what the timeline looks for in vain, or null.</summary>
    internal List<Func<NodeFinder, string?>> Needs { get; } = [];

    /// <summary>The node bound to this name, or else the one at this path below the player; "" is the player's own.</summary>
    public Timeline On(string bindingOrPath)
    {
        _target = find => find(bindingOrPath);
        return Needing(bindingOrPath);
    }

    public Timeline On(Node node)
    {
        _target = _ => node;
        return this;
    }

    /// <summary>
    /// Adds a custom track. At each play, <paramref name="bind"/> is given the node and returns the action that poses it for a time,
    /// or null to skip the track.
    /// </summary>
    public Timeline Track(Func<Node, NodeFinder, Action<float>?> bind)
    {
        Tracks.Add(new TimelineTrack(_target, bind));
        return this;
    }

    /// <summary>Calls the action whenever the playhead runs over this time.</summary>
    public Timeline Call(float time, Action action) => AddCue(new TimelineCue(time, _ => action()));

    /// <summary>Calls the action with the node, if there is one.</summary>
    public Timeline Signal(float time, Action<Node> action)
    {
        var target = _target;
        return AddCue(new TimelineCue(time, find =>
        {
            if (target(find) is { } node && node.Alive())
                action(node);
        }));
    }

    /// <summary>Calls the action with the first such component on the node or below it, if there is one.</summary>
    public Timeline Signal<T>(float time, Action<T> action) where T : Component => Needing<T>().Signal(time, node =>
    {
        if (node.GetBelow<T>() is { } receiver)
            action(receiver);
    });

    /// <summary>While the playhead is between start and end, and the condition holds or is absent, it jumps back.</summary>
    public Timeline Loop(float start, float end, float backTo, Func<bool>? condition = null)
    {
        Loops.Add(new TimelineLoop(start, end, backTo, condition));
        return this;
    }

    /// <summary>Takes in the tracks and signals of another timeline, to run from the given time on.</summary>
    public Timeline Nest(float start, Timeline inner)
    {
        Needs.AddRange(inner.Needs);
        Tracks.AddRange(inner.Tracks.Select(track => track with { Start = track.Start + start }));
        foreach (var cue in inner.Cues)
            AddCue(cue with { Time = cue.Time + start });
        return this;
    }

    /// <summary>Adds the same tracks for several nodes, each told its index.</summary>
    public Timeline Each(int count, Action<Timeline, int> add)
    {
        for (var index = 0; index < count; index++)
            add(this, index);
        return this;
    }

    /// <summary>If there is no such node, an error says so at the start of each play.</summary>
    internal Timeline Needing(string bindingOrPath)
    {
        Needs.Add(find => find(bindingOrPath) is null ? $"node \"{bindingOrPath}\"" : null);
        return this;
    }

    /// <summary>The same for a component on the current node or below it. A node that was destroyed needs none.</summary>
    internal Timeline Needing<T>() where T : Component
    {
        var target = _target;
        Needs.Add(find =>
            target(find) is { } node && node.Alive() && node.GetBelow<T>() is null ? $"{typeof(T).Name} in \"{node.Path}\"" : null);
        return this;
    }

    private Timeline AddCue(TimelineCue cue)
    {
        if (cue.Time > duration + Tween.Tolerance)
            throw new ArgumentException($"A signal at {cue.Time} s lies beyond the end of \"{name}\".");
        Cues.Insert(Cues.FindLastIndex(other => other.Time <= cue.Time) + 1, cue);
        return this;
    }
}

internal sealed record TimelineTrack(Func<NodeFinder, Node?> Target, Func<Node, NodeFinder, Action<float>?> Bind, float Start = 0);

internal sealed record TimelineCue(float Time, Action<NodeFinder> Raise);

internal sealed record TimelineLoop(float Start, float End, float BackTo, Func<bool>? Condition);
