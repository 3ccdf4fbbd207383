using System.Text;

namespace Vantrel.Desktop;

/// <summary>The console that the game was started from. It may be full, closed or gone, and the game plays on without it.</summary>
internal static class Terminal
{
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
