using System.Text;

namespace Vantrel.Desktop;

/// <summary>The console that the game was started from. It may be full, closed or gone, and the game plays on without it.</summary>
internal static class Terminal
{
    /// <summary>
    /// Whether somebody reads along. Nobody does on Windows, where the game has no console, nor on Linux after a click in a file manager,
    /// which hands over an input that is no terminal. So do scripts, but those run the game through "dotnet" or without a display.
    /// A Mac opens a terminal for the game.
    /// </summary>
    public static bool IsRead => !OperatingSystem.IsWindows() && !(OperatingSystem.IsLinux() && Console.IsInputRedirected
        && Path.GetFileName(Environment.ProcessPath) != "dotnet" && (IsSet("DISPLAY") || IsSet("WAYLAND_DISPLAY")));

    private static bool IsSet(string variable) => !string.IsNullOrEmpty(Environment.GetEnvironmentVariable(variable));

    /// <summary>From here on, a line that the console does not take is dropped, whoever writes it.</summary>
    public static void IgnoreFailures()
    {
        Console.SetOut(new ForgivingWriter(() => Console.Out));
        Console.SetError(new ForgivingWriter(() => Console.Error));
    }

    /// <summary>Prints the log as it is written: all of it for a developer, only warnings and errors for a player.</summary>
    public static void ShowLog(bool everyLine) => Log.Written += entry =>
    {
        if (everyLine || entry.Kind != LogKind.Log)
            (entry.IsError ? Console.Error : Console.Out).WriteLine(entry);
    };

    private sealed class ForgivingWriter : TextWriter
    {
        private TextWriter _console = Null;

        public ForgivingWriter(Func<TextWriter> open) => Try(() => _console = open());

        public override Encoding Encoding => _console.Encoding;

        public override void Write(char value) => Try(() => _console.Write(value));

        public override void Write(string? value) => Try(() => _console.Write(value));

        public override void WriteLine(string? value) => Try(() => _console.WriteLine(value));

        private static void Try(Action use)
        {
            try
            {
                use();
            }
            catch (Exception error) when (Files.IsDiskError(error))
            {
                // There is nowhere left to complain. The log itself still has the line.
            }
        }
    }
}
