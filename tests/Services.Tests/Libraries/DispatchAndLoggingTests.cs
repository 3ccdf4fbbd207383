/*
 * Checks that work begun on other threads comes back to the main thread, and that the log watcher
 * sorts lines into files. The dispatch tests finish their worker first and then call Host.Step,
 * which is when waiting continuations and routines move on. The logging test writes through both
 * the static Log and a built logger, then shuts the writers down before it reads the files.
 */
using System.Collections;
using Vantrel.Foundation.Dispatch;
using Vantrel.Foundation.Logging;
using Vantrel.Foundation.Logging.Watching;

namespace Vantrel.Services.Tests.Libraries;

public sealed class DispatchAndLoggingTests : Restartable
{
    [Fact]
    public void Arrivals_from_other_threads_resume_the_waiters_once_in_order_on_the_main_thread()
    {
        List<(int, bool)> resumed = [];
        var count = new CountOperation(3);
        count.OnCompleted(() => resumed.Add((1, MainThread.IsCurrent)));
        count.Listen(() => resumed.Add((2, MainThread.IsCurrent)));
        Assert.Throws<InvalidOperationException>(count.GetResult);
        // Four arrivals meet a count of three. The surplus one must not resume the waiters again,
        // and they run in the step that follows, not on the worker.
        Finish(Workers.Run(() => { Parallel.For(0, 4, _ => count.Sync()); }));
        Host.Step();
        Assert.Equal([(1, true), (2, true)], resumed);
        Assert.Throws<InvalidOperationException>(() => count.OnCompleted(() => { }));
    }

    [Fact]
    public void An_awaited_routine_gives_what_it_yielded_last()
    {
        static IEnumerator Steps()
        {
            yield return Wait.RealSeconds(1);
            yield return "done";
        }

        var awaiter = Steps().GetAwaiter();
        // 0.9 seconds fall short of the one-second wait, and 0.2 more pass it. The result is the
        // last yielded value, not the wait.
        Host.Step(0.9);
        Assert.False(awaiter.IsCompleted);
        Host.Step(0.2);
        Assert.Equal("done", awaiter.GetResult());
    }

    [Fact]
    public void Waits_and_loads_begun_on_another_thread_run_on_the_one_routine_host()
    {
        var release = new Completion();
        var load = new Completion<string>();
        (CoroutineAwaiter waiting, CoroutineAwaiter<string> loading) = (null!, null!);
        Finish(Workers.Run(() =>
            (waiting, loading) = (CoroutineExtensions.GetVoidAwaiter(release.Wait()), load.Wait().GetRequestAwaiter())));
        Host.Step();
        // The worker's waits already brought a routine host into being, so a second one has to
        // destroy itself.
        var second = new Node("Second").Add<OrrinHandlerContext>();
        Assert.False(waiting.IsCompleted);

        release.TrySet();
        load.TryFail(new FileNotFoundException());
        Host.Step(0.1);
        Assert.Equal((true, true), (waiting.IsCompleted, second.IsDestroyed));
        // The failure of the load surfaces only here, with its own exception type.
        Assert.Throws<FileNotFoundException>(loading.GetResult);
    }

    [Fact]
    public void The_watcher_sorts_matching_lines_of_both_logs_into_their_files()
    {
        Assets.Register("LoggerFilter", () => """{"patterns":["^W/"],"libraryWatchers":[{"fileName":"ads","patterns":["^./Ads"]}]}""");
        // The switch file has to exist before Initialize is called; an empty one is enough.
        File.WriteAllText(Files.PathOf(LoggerWatcher.SwitchFile), "");
        LoggerWatcher.Initialize();
        var logger = new LogBuilder(() => [new VirtualConsoleAdapter("Ads")]) { AsyncMode = true, Priority = LogPriority.Info }
            .BuildLogger();
        Log.Info("unmatched");
        Log.Warning("engine");
        logger.D("x", "too low");
        logger.I("x", "a{0}b", 1);
        logger.W(null, "{braces}");
        // In asynchronous mode lines can still be queued, so the dispatcher is shut down before
        // the watcher stops.
        AsyncDispatcher.Default.Dispose();
        LoggerWatcher.Instance.StopWatch();
        // The "W/" pattern fills the main file and the "Ads" pattern the other, so the last
        // warning lands in both. The debug line is below the logger's priority and reaches
        // neither.
        Assert.Equal(["W/Orrin: engine", "W/Ads: {braces}"], Lines(""));
        Assert.Equal(["I/Ads-x: a1b", "W/Ads: {braces}"], Lines("_ads"));

        // Drops the 24 characters that stand before the level letter.
        static IEnumerable<string> Lines(string ending) =>
            File.ReadLines(Files.PathOf($"com.vantrel.game_1.0.0{ending}.txt")).Select(line => line[24..]);
    }
}
