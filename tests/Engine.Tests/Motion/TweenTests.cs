/*
 * Checks tweens and sequences by stepping a headless Host and reading the position, angles and
 * scale of one node. Callbacks add words to _calls, so a test can assert their order as well as
 * their number. RunFromStart spends one frame before it lets time pass, which makes the seconds
 * given equal to the time within the tween. Most expected values are linear interpolations, which
 * is why many tweens set Ease.Linear explicitly.
 */
namespace Vantrel.Engine.Tests.Motion;

public sealed class TweenTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly List<string> _calls = [];
    private readonly Node _node = new("Moved");

    private float X => _node.Position.X;

    public void Dispose() => _host.Dispose();

    private Action Note(string call) => () => _calls.Add(call);

    /// <summary>The frame in which tweens were made shows them at time 0.</summary>
    private void RunFromStart(double seconds)
    {
        _host.Step();
        _host.Step(seconds);
    }

    [Fact]
    public void A_step_reads_its_start_when_its_turn_comes()
    {
        var sequence = Tweens.Sequence()
            .Append(_node.MoveXTo(10, 1).Ease(Ease.Linear))
            .Append(_node.MoveXTo(0, 1).Ease(Ease.Linear).Delay(0.5f));
        // Moved after the sequence is built, so the first step has to start from 2: halfway to 10
        // is 6. The second starts at 1 s, waits 0.5 s, and at 2 s stands halfway from 10 to 0, at
        // 5.
        _node.Position = new Vector3(2, 0, 0);
        RunFromStart(0.5);
        Assert.Equal(6, X, 0.001);
        _host.Step(1.5);
        Assert.Equal(5, X, 0.001);
        _host.Step(0.5);
        Assert.Equal((0, false), (X, sequence.IsActive));
    }

    [Fact]
    public void Append_starts_at_the_total_end_and_join_with_the_last_appended()
    {
        // The inserted interval ends at 3, so the callback lands there and the joined interval
        // runs from 3 to 5. The endless interval and the empty sequence add no length. Prepending
        // 1 shifts everything, giving a duration of 6 and the callback at 4.
        var sequence = Tweens.Sequence()
            .Append(Tweens.Interval(1)).Insert(2, Tweens.Interval(1)).AppendCallback(Note("appended")).Join(Tweens.Interval(2))
            .Append(Tweens.Interval(9).Loops(-1)).Append(Tweens.Sequence()).PrependInterval(1);
        Assert.Equal(6, sequence.Duration);
        RunFromStart(3.95);
        Assert.Empty(_calls);
        _host.Step(0.05);
        Assert.Equal(["appended"], _calls);
    }

    /// <summary>
    /// Completing fires what is left in order of time: the inner callback at 0.3, "late" at 0.8,
    /// "move" at 1, and then the sequence's own callbacks. A plain kill reports just the kills,
    /// inner before outer, and leaves the node where it was.
    /// </summary>
    [Theory]
    [InlineData(true, "inner, inner killed, late, move, complete, killed, Completed", 10)]
    [InlineData(false, "inner killed, killed, Killed", 0)]
    public void Killing_runs_callbacks_and_waiters_in_order_inside_the_call(bool complete, string calls, float x)
    {
        var sequence = Tweens.Sequence()
            .Append(_node.MoveXTo(10, 1).WhenCompleted(Note("move")))
            .Insert(0.1f, Tweens.Sequence().Append(Tweens.After(0.2f, Note("inner")).WhenKilled(Note("inner killed"))))
            .InsertCallback(0.8f, Note("late"))
            .WhenCompleted(Note("complete")).WhenKilled(Note("killed"));
        // Killing again from within the kill must not run the callbacks a second time, or "killed"
        // would be listed twice.
        sequence.OnKill += () => sequence.Kill();
        // An async method runs up to its first await when called, so the waiter is in place before
        // Kill. Its word must come last and before Kill returns, as no step follows.
        NoteEnd(sequence).Detach();
        sequence.Kill(complete);
        Assert.Equal((calls, x), (string.Join(", ", _calls), X));
    }

    private async Task NoteEnd(Tween tween, CancellationToken token = default) => _calls.Add((await tween.End(token)).ToString());

    [Theory]
    [InlineData(true, "step, complete, killed")]
    [InlineData(false, "killed")]
    public void A_container_completes_its_tweens_with_or_without_their_callbacks(bool callbacks, string calls)
    {
        var container = new TweenContainer();
        container.Add(Tweens.Sequence()
            .Append(_node.MoveXTo(10, 1)).AppendCallback(Note("step")).WhenCompleted(Note("complete")).WhenKilled(Note("killed")));
        // Without callbacks the node still reaches 10, but "step" and "complete" stay silent;
        // "killed" is reported either way.
        container.KillAll(complete: true, callbacks);
        Assert.Equal((10, calls), (X, string.Join(", ", _calls)));
    }

    [Fact]
    public void Cancelling_ends_only_the_wait()
    {
        using var cancellation = new CancellationTokenSource();
        // A cancelled wait returns a result, "Cancelled", instead of throwing, and the tween goes
        // on to 10 without its waiter.
        NoteEnd(_node.MoveXTo(10, 1), cancellation.Token).Detach();
        cancellation.Cancel();
        RunFromStart(1);
        Assert.Equal(("Cancelled", 10), (_calls.Single(), X));
    }

    [Fact]
    public void A_sequence_paused_by_its_own_callback_goes_on_from_there()
    {
        var sequence = Tweens.Sequence().AppendInterval(0.505f);
        // The pause and "after" share the time 0.505. Pausing has to stop the rest of that same
        // moment, although the step reaches far beyond it, and Play must resume behind the pause
        // instead of firing it again.
        sequence.AppendCallback(sequence.Pause).AppendCallback(Note("after")).WhenCompleted(Note("complete"));
        RunFromStart(2);
        Assert.Empty(_calls);
        sequence.Play();
        _host.Step();
        Assert.Equal(["after", "complete"], _calls);
    }

    /// <summary>
    /// At 1.25 s the second round is a quarter through: Restart gives 2.5, Yoyo runs back from 10
    /// to 7.5, and Incremental adds 2.5 to 10. Yoyo signals twice because its backward round does
    /// not fire the callback.
    /// </summary>
    [Theory]
    [InlineData(LoopKind.Restart, 2.5f, 10, 3)]
    [InlineData(LoopKind.Yoyo, 7.5f, 10, 2)]
    [InlineData(LoopKind.Incremental, 12.5f, 30, 3)]
    public void Loops_of_a_sequence(LoopKind kind, float inSecondRound, float atEnd, int signals)
    {
        Tweens.Sequence()
            .Append(_node.RotateBy(new Vector3(0, 0, 10), 1).Ease(Ease.Linear))
            .InsertCallback(0.5f, Note("half"))
            .Loops(3, kind);
        RunFromStart(1.25);
        Assert.Equal(inSecondRound, _node.LocalAngles.Z, 0.001);
        _host.Step(2);
        Assert.Equal((atEnd, signals), (MathF.Round(_node.LocalAngles.Z, 3), _calls.Count));
    }

    [Fact]
    public void Goto_poses_an_endless_turn_and_a_tween_can_restart_at_its_end()
    {
        // 1.5 s of a 4 s turn is 360 * 1.5 / 4 = 135 degrees. The last assertion finds the same
        // angle after more steps, so Goto leaves the tween standing there.
        _node.LocalRotateFully(new Vector3(0, 0, 360), 4).Ease(Ease.Linear).LoopForever().Goto(1.5f);
        var punch = Tweens.Sequence().Append(_node.PunchScale(Vector3.One, 0.3f)).WhenCompleted(Note("complete"));
        // The punch lasts 0.3 s, so at 0.4 s it is 0.1 s into another round and the scale is off
        // 1. Once the flag is cleared the running round is the last, and "complete" is noted once
        // for the whole.
        punch.RestartAtEnd = true;
        RunFromStart(0.4);
        Assert.NotEqual(1, _node.LocalScale.X, 0.01);
        punch.RestartAtEnd = false;
        _host.Step(1);
        Assert.Equal((135, Vector3.One, 1), (_node.LocalAngles.Z, _node.LocalScale, _calls.Count));
    }

    [Fact]
    public void Destroyed_targets_and_broken_links_kill_but_a_sequence_only_loses_the_step()
    {
        var other = new Node("Other");
        var alone = other.MoveXTo(1, 1).WhenCompleted(Note("alone"));
        var linked = Tweens.After(1, Note("linked")).Link(_node, LinkMode.KillOnDisable);
        Tweens.Sequence().Append(other.MoveYTo(1, 1).WhenCompleted(Note("step"))).WhenCompleted(Note("sequence"));
        RunFromStart(0.5);
        other.Destroy();
        _node.SetActive(false);
        // Enabled again before the next step, so the link has to act on the disabling itself and
        // not on the state found later.
        _node.SetActive(true);
        _host.Step(0.5);
        // The step inside the sequence loses its target and stays silent, yet the sequence keeps
        // its length and completes at 1 s.
        Assert.Equal(["sequence"], _calls);
        Assert.False(alone.IsActive || linked.IsActive);
    }

    [Fact]
    public void Only_unscaled_tweens_move_while_time_stands()
    {
        Clock.TimeScale = 0;
        _node.MoveXTo(1, 0.2f);
        // Unscaled is set on the sequence and has to reach the move inside it; the plain tween
        // above stays at 0 with the scaled clock.
        Tweens.Sequence().Append(_node.MoveYTo(1, 0.2f)).Unscaled();
        RunFromStart(0.2);
        Assert.Equal(Vector3.UnitY, _node.Position);
    }

    [Fact]
    public void A_frame_that_took_long_to_build_does_not_swallow_the_opening_that_it_began()
    {
        _node.MoveXTo(10, 1).Ease(Ease.Linear).Unscaled();
        _host.Step();
        _host.Time.Advance(TimeSpan.FromSeconds(5));
        _host.RunFrame();
        // The 5 s frame moves the tween by just 0.1 s, which is 1 of 10; counted in full it would
        // have ended unseen.
        Assert.Equal(1, X, 0.001);
    }

    [Fact]
    public void A_path_is_walked_at_an_even_pace_from_where_the_node_stands()
    {
        // The path is 1 + 3 = 4 long from the origin, so half the time covers 2 and ends at (1,
        // 1). Equal time for each leg would give (1, 0).
        _node.MoveAlong([new(1, 0, 0), new(1, 3, 0)], 1).Ease(Ease.Linear);
        RunFromStart(0.5);
        Assert.Equal(0, Vector3.Distance(new Vector3(1, 1, 0), _node.Position), 0.001);
    }
}
