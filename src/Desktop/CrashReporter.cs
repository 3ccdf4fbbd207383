namespace Vantrel.Desktop;

/// <summary>Writes an error that ends the game, with the latest log lines, into the data folder, and tells the player where.</summary>
public sealed class CrashReporter : IDisposable
{
    public const string FileName = "crash.txt";

    private const int LogLines = 200;

    private readonly string _path;
    private readonly Lock _gate = new();
    private bool _hasReported;

    public CrashReporter(string dataDirectory)
    {
        _path = Path.Combine(dataDirectory, FileName);
        AppDomain.CurrentDomain.UnhandledException += OnUncaught;
    }

    /// <summary>An error on another thread, or while the window opens or closes.</summary>
    private void OnUncaught(object sender, UnhandledExceptionEventArgs failure)
    {
        Report(failure.ExceptionObject);
        Environment.Exit(ExitCode.Crash);
    }

    /// <summary>Only the first error counts, because the later ones tend to follow from it. They wait until the player has read of it.</summary>
    public void Report(object error)
    {
        lock (_gate)
        {
            if (!_hasReported)
                Write(error);
            _hasReported = true;
        }
    }

    private void Write(object error)
    {
        var report = $"Vantrel {Machine.Current.Version} on {Machine.Current.OsText}, {DateTime.UtcNow:u}\n\n{error}\n\n"
            + $"The latest log lines:\n{string.Join('\n', Log.Recent.TakeLast(LogLines))}\n";
        try
        {
            File.WriteAllText(_path, report);
            Farewell.Say("Vantrel has stopped because of an error: start it again. "
                + $"If it happens once more, press \"Contact us\" in the settings, and send us {_path}.");
        }
        catch (Exception diskError) when (Files.IsDiskError(diskError))
        {
            Console.Error.WriteLine(report);
            Farewell.Say($"Vantrel has stopped because of an error, and cannot write its report to {_path}.");
        }
    }

    public void Dispose() => AppDomain.CurrentDomain.UnhandledException -= OnUncaught;
}
