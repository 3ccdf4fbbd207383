/*
 * Reads the options, plays the game and turns the way it ended into an exit code. Main deals with
 * what prevents a start, and Play with failures while the game runs.
 */
namespace Vantrel.Desktop;

/// <summary>The game in a window.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        Terminal.IgnoreFailures();
        // Set before the options are read, since a wrong one already leads to Farewell.
        Farewell.ShowsBox = !Terminal.IsRead;
        try
        {
            var options = PlayOptions.Parse(arguments);
            if (options.WantsHelp)
                Console.WriteLine(PlayOptions.Usage);
            return options.WantsHelp ? ExitCode.Success : Play(options);
        }
        catch (CannotStartException error)
        {
            Farewell.Say(error.Message);
            return ExitCode.CannotStart;
        }
    }

    private static int Play(PlayOptions options)
    {
        // These are disposed in reverse order, so the watch can still end the process if closing
        // the window hangs.
        using var watch = new EndWatch();
        using var crashes = new CrashReporter(options.DataDirectory);
        using var session = new WindowSession(options);
        try
        {
            TellWhereTheDataLie(options.DataDirectory);
            Terminal.ShowLog(everyLine: options.IsInternal);
            // Raised when a failed task that nobody awaited is collected. Such failures never
            // reach the catch below, and are only logged.
            TaskScheduler.UnobservedTaskException += (_, failure) => Log.Exception(failure.Exception);
            session.StartGame();
            session.Run(watch.End);
            return ExitCode.Success;
        }
        catch (Exception error) when (error is not CannotStartException)
        {
            // Runs before the session is disposed. A CannotStartException passes by and gets its
            // own exit code in Main.
            crashes.Report(error);
            return ExitCode.Crash;
        }
    }

    private static void TellWhereTheDataLie(string directory)
    {
        var line = $"Vantrel {Machine.Current.Version} keeps its data in {directory}.";
        Log.Info(line);
        Console.WriteLine(line);
    }
}
