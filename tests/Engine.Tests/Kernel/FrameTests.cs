/*
 * Checks in which order a headless frame runs its steps, and when waits, tasks, routines, workers
 * and timers resume. Each test has a host of its own and moves time by hand, with Step for a frame
 * or Time.Advance for the clock alone, so no test waits for real seconds to pass. Callbacks write
 * into _calls, whose order is what many of the assertions compare. Where a test asserts before any
 * Step, the callback must have run inside the call itself.
 */
using System.Collections;
using R3;

namespace Vantrel.Engine.Tests.Kernel;

public sealed class FrameTests : IDisposable
{
    private readonly Host _host = Host.Headless();
    private readonly List<string> _calls = [];

    /// <summary>
    /// The test of quitting has already disposed of the host, so Host.Dispose must bear a second
    /// call.
    /// </summary>
    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_frame_runs_its_steps_in_order()
    {
        new Node("A").Add(new Recorder("a", _calls));
        // This frame gets the recorder's one-time hooks, such as its start, out of the way before
        // the list is cleared.
        _host.Step();
        _calls.Clear();
        // Added in the reverse of the expected order, so the order of adding cannot produce the
        // right result.
        foreach (var step in new[] { FrameStep.EndOfFrame, FrameStep.Draw, FrameStep.Tweens, FrameStep.Physics, FrameStep.Pointer })
            FrameLoop.Add(step, () => _calls.Add($"{step}"));
        // The wait begins before the callback is posted, yet "posted" is expected first: the order
        // comes from the frame.
        NoteAfter(Wait.NextFrame(), "wait").Detach();
        MainThread.Post(() => _calls.Add("posted"));

        _host.Step();

        Assert.Equal(["Pointer", "a.fixed", "Physics", "a.update", "posted", "wait", "Tweens", "a.after", "Draw", "EndOfFrame"], _calls);
    }

    [Fact]
    public void A_callback_that_throws_ends_only_itself()
    {
        MainThread.Post(() => throw new InvalidOperationException("broken"));
        MainThread.Post(() => _calls.Add("next"));

        _host.Step();

        Assert.Equal(["next"], _calls);
        Assert.Contains("broken", Assert.Single(Log.Errors).Text);
    }

    [Fact]
    public void A_task_that_nobody_awaits_has_its_failure_logged_whether_it_failed_before_or_later()
    {
        var later = new TaskCompletionSource();
        Task.FromException(new InvalidOperationException("before")).Detach();
        later.Task.Detach();
        // A cancelled task is no failure, so the log holds two entries for three tasks.
        Task.FromCanceled(new CancellationToken(canceled: true)).Detach();
        later.SetException(new InvalidOperationException("later"));

        _host.Step();

        Assert.Equal(["before", "later"], Log.Errors.Select(error => error.Text.Split(": ")[1]));
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(3.3f)]
    public void A_wait_ends_exactly_at_its_time(float seconds)
    {
        var wait = Wait.Seconds(seconds);
        _host.Step(seconds - 0.001);
        Assert.False(wait.IsCompleted);
        _host.Step(0.001);
        Assert.True(wait.IsCompleted);
    }

    [Fact]
    public void Only_real_time_passes_until_every_suspension_has_ended()
    {
        var (scaled, real) = (Wait.Seconds(1), Wait.RealSeconds(1));
        var (outer, inner) = (Clock.Suspend(), Clock.Suspend());
        // One of two suspensions is still open, so the 2 seconds that follow count for real time
        // only.
        inner.Dispose();
        _host.Step(2);
        Assert.Equal((false, true), (scaled.IsCompleted, real.IsCompleted));

        outer.Dispose();
        _host.Step(1);
        Assert.True(scaled.IsCompleted);
    }

    [Fact]
    public void A_cancelled_wait_resumes_inside_the_cancel_call()
    {
        using var source = new CancellationTokenSource();
        // Quiet keeps the cancellation from being thrown at the await, where it would skip the
        // note.
        NoteAfter(Wait.Seconds(5, source.Token).Quiet(), "cleaned").Detach();

        source.Cancel();

        Assert.Equal(["cleaned"], _calls);
    }

    [Fact]
    public void All_waiters_of_a_completion_resume_in_order_inside_the_set()
    {
        var completion = new Completion();
        using var source = new CancellationTokenSource();
        NoteAfter(completion.Wait(), "1").Detach();
        // The waiter with a token stands between two without one, and must not lose its place in
        // the order.
        NoteAfter(completion.Wait(source.Token), "2").Detach();
        NoteAfter(completion.Wait(), "3").Detach();

        Assert.True(completion.TrySet());

        Assert.Equal(["1", "2", "3"], _calls);
        Assert.False(completion.TrySet());
    }

    [Fact]
    public void An_interval_skips_missed_ticks_and_keeps_its_raster()
    {
        List<double> ticks = [];
        using var interval = Observable.Interval(TimeSpan.FromSeconds(1), Clock.RealTimer)
            .Subscribe(_ => ticks.Add(Math.Round(Clock.RealTime, 1)));

        // The ticks due at 1, 2 and 3 s pass in one jump and yield a single tick at 3.5. The next
        // comes at 4.0 and not at 4.5, because it counts from the start and not from the late
        // tick.
        _host.Time.Advance(TimeSpan.FromSeconds(3.5));
        _host.Step(1);

        Assert.Equal([3.5, 4.0], ticks);
    }

    [Fact]
    public void A_routine_runs_nested_steps_first_and_stops_with_its_node()
    {
        // This recorder writes into a list of its own, which keeps its hooks out of _calls.
        var owner = new Node("A").Add(new Recorder("a", []));
        var routine = owner.Run(Steps());
        Assert.Equal(["first"], _calls);
        _host.Step();
        owner.Node.SetActive(false);
        _host.Step(1);

        Assert.Equal(["first", "second"], _calls);
        Assert.False(routine.IsRunning);

        IEnumerator Steps()
        {
            _calls.Add("first");
            // The nested enumerator yields one null and so takes one frame; only then does
            // "second" follow.
            yield return new object?[] { null }.GetEnumerator();
            _calls.Add("second");
            yield return null;
            _calls.Add("third");
        }
    }

    [Fact]
    public void Workers_answer_in_the_next_frame_in_the_order_of_starting_whichever_ends_first()
    {
        using var secondHasEnded = new ManualResetEventSlim();
        // The first job cannot end before the second has, so the two need two threads at once.
        Note("first", () => secondHasEnded.Wait()).Detach();
        Note("second", secondHasEnded.Set).Detach();
        secondHasEnded.Wait();
        Assert.Empty(_calls);

        _host.Step();

        Assert.Equal(["first", "second"], _calls);

        async Task Note(string name, Action work)
        {
            await Workers.Run(work);
            _calls.Add(name);
        }
    }

    [Fact]
    public void Quitting_finishes_work_that_goes_back_and_forth_between_threads()
    {
        Save().Detach();

        _host.Dispose();

        Assert.Equal(["first", "second"], _calls);

        // The second job is started by the continuation of the first. Dispose must therefore run
        // continuations as well as wait for workers, for no frame runs here.
        async Task Save()
        {
            await Workers.Run(() => _calls.Add("first"));
            await Workers.Run(() => _calls.Add("second"));
        }
    }

    [Fact]
    public void An_ad_holds_back_the_windows_own_focus_changes()
    {
        List<bool> reports = [];
        App.FocusChanged.AddListener(reports.Add);

        using (App.TakeFocus())
        {
            App.ReportFocus(false);
            App.ReportFocus(true);
            // The window's last word is that it has no focus, so the reports must end with false
            // after the hold is given up.
            App.ReportFocus(false);
        }

        Assert.Equal([false, true, false], reports);
    }

    /// <summary>
    /// If the task fails or is cancelled, the await throws and nothing is noted.
    /// </summary>
    private async Task NoteAfter(Task task, string note)
    {
        await task;
        _calls.Add(note);
    }
}
