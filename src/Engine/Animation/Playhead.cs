namespace Vantrel.Engine.Animation;

/// <summary>One play of a timeline: its tracks bound to nodes, the time reached and the next signal.</summary>
internal sealed class Playhead(Timeline timeline, NodeFinder find)
{
    private (Node Node, Action<float> Pose, float Start)[]? _tracks;
    private int _nextCue;
    private int _jumps;

    public Timeline Timeline => timeline;
    public double Time { get; private set; }
    public bool IsAtEnd => Time >= timeline.Duration && _nextCue == timeline.Cues.Count;

    /// <summary>Makes the tracks look for their nodes anew.</summary>
    public void Unbind() => _tracks = null;

    /// <summary>Drops the signals that are still due, also those of a run in progress.</summary>
    public void Abandon() => _jumps++;

    /// <summary>Goes to a time without raising the signals on the way. Those at that very time are still to come.</summary>
    public void JumpTo(double time)
    {
        _jumps++;
        time = Math.Clamp(time, 0, timeline.Duration);
        if (time < Time)
            _nextCue = 0;
        Time = time;
        while (_nextCue < timeline.Cues.Count && timeline.Cues[_nextCue].Time < Time - Tween.Tolerance)
            _nextCue++;
    }

    /// <summary>Advances, poses the nodes and raises the signals. Returns false if a signal's handler stopped the play or jumped.</summary>
    public bool Run(double seconds)
    {
        var end = Time + seconds;
        if (ActiveLoop(end) is not { } loop)
            return RunTo(end);
        if (!RunTo(Math.Max(Time, loop.Start)))
            return false;
        JumpTo(loop.BackTo);
        return RunTo(Time);
    }

    // A long frame must not step over a loop.
    private TimelineLoop? ActiveLoop(double end)
    {
        foreach (var loop in timeline.Loops)
        {
            if (Time <= loop.End && end >= loop.Start && loop.Condition?.Invoke() != false)
                return loop;
        }

        return null;
    }

    private bool RunTo(double time)
    {
        var jumps = _jumps;
        Time = time >= timeline.Duration - Tween.Tolerance ? timeline.Duration : time;
        Pose();
        while (jumps == _jumps && _nextCue < timeline.Cues.Count && timeline.Cues[_nextCue].Time <= Time + Tween.Tolerance)
            Raise(timeline.Cues[_nextCue++]);
        return jumps == _jumps;
    }

    private void Raise(TimelineCue cue)
    {
        try
        {
            cue.Raise(find);
        }
        catch (Exception error)
        {
            Log.Exception(error);
        }
    }

    public void Pose()
    {
        foreach (var (node, pose, start) in _tracks ??= Bind())
        {
            if (Time >= start && node.Alive())
                pose((float)Time - start);
        }
    }

    private (Node, Action<float>, float)[] Bind()
    {
        var missing = timeline.Needs.Select(need => need(find)).OfType<string>().Distinct().ToArray();
        if (missing.Length > 0)
            Log.Error($"The timeline \"{timeline.Name}\" finds no {string.Join(", no ", missing)}.");
        return [.. BindTracks()];
    }

    private IEnumerable<(Node, Action<float>, float)> BindTracks()
    {
        foreach (var track in timeline.Tracks)
        {
            if (track.Target(find) is { } node && node.Alive() && track.Bind(node, find) is { } pose)
                yield return (node, pose, track.Start);
        }
    }
}
