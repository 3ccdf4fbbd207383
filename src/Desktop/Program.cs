using System.Runtime.InteropServices;

namespace Vantrel.Desktop;

/// <summary>The game in a window.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        Terminal.IgnoreFailures();
        Farewell.ShowsBox = OperatingSystem.IsWindows();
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
        using var stop = new CancellationTokenSource();
        using var terminate = StopOn(PosixSignal.SIGTERM, stop);
        using var interrupt = StopOn(PosixSignal.SIGINT, stop);
        using var hangUp = StopOn(PosixSignal.SIGHUP, stop);
        using var session = new WindowSession(options);
        using var crashes = new CrashReporter(options.DataDirectory);
        try
        {
            TellWhereTheDataLie(options.DataDirectory);
            Terminal.ShowLog(everyLine: options.IsInternal);
            TaskScheduler.UnobservedTaskException += (_, failure) => Log.Exception(failure.Exception);
            session.StartGame();
            session.Run(stop.Token);
            return ExitCode.Success;
        }
        catch (Exception error) when (error is not CannotStartException)
        {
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

    private static PosixSignalRegistration StopOn(PosixSignal signal, CancellationTokenSource stop) =>
        PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            stop.Cancel();
        });
}
