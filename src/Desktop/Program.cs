using System.Runtime.InteropServices;

namespace Vantrel.Desktop;

/// <summary>The game in a window.</summary>
internal static class Program
{
    private static int Main(string[] arguments)
    {
        try
        {
            var options = PlayOptions.Parse(arguments);
            if (options.WantsHelp)
                Console.WriteLine(PlayOptions.Usage);
            return options.WantsHelp ? ExitCode.Success : Play(options);
        }
        catch (CannotStartException error)
        {
            Console.Error.WriteLine(error.Message);
            return ExitCode.CannotStart;
        }
    }

    private static int Play(PlayOptions options)
    {
        using var stop = new CancellationTokenSource();
        using var terminate = StopOn(PosixSignal.SIGTERM, stop);
        using var interrupt = StopOn(PosixSignal.SIGINT, stop);
        using var session = new WindowSession(options);
        using var crashes = new CrashReporter(options.DataDirectory);
        try
        {
            Log.Written += entry => (entry.IsError ? Console.Error : Console.Out).WriteLine(entry);
            TaskScheduler.UnobservedTaskException += (_, failure) => Log.Exception(failure.Exception);
            Log.Info($"Vantrel {Machine.Current.Version} keeps its data in {options.DataDirectory}.");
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

    private static PosixSignalRegistration StopOn(PosixSignal signal, CancellationTokenSource stop) =>
        PosixSignalRegistration.Create(signal, context =>
        {
            context.Cancel = true;
            stop.Cancel();
        });
}
