using System.Diagnostics;
using Vantrel.Desktop;
using Vantrel.Workbench.Benchmarks;

namespace Vantrel.Workbench.Verbs;

/// <summary>Measures speed and memory in a real window.</summary>
internal sealed class BenchVerb : IVerb
{
    private readonly IBenchmark[] _benchmarks = [.. Implementations.Of<IBenchmark>()];

    public string Name => "bench";

    public string Usage => $"""
        [--only {string.Join('|', _benchmarks.Select(benchmark => benchmark.Name))}] [--size WxH]
            Prints figures of speed and memory, one a line. Frame times leave out the wait for the next frame.
        """;

    public int Run(Arguments arguments)
    {
        var (only, size) = (arguments.Text("only"), arguments.Size(new(540, 960)));
        arguments.RefuseUnread();
        IBenchmark[] chosen = [.. _benchmarks.Where(benchmark => only is null || benchmark.Name == only)];
        if (chosen.Length == 0)
            throw new CannotStartException($"There is no benchmark \"{only}\": ./workbench alone lists them.");
        var sinceStart = DateTime.Now - Process.GetCurrentProcess().StartTime;
        bool isClean = Measure(size, bench => PrintFirstPicture(bench, sinceStart));
        foreach (var benchmark in chosen)
            isClean &= Measure(size, benchmark.Run);
        return isClean ? ExitCode.Success : ExitCode.Crash;
    }

    /// <summary>The time that a virtual screen takes to start is no part of it: a player has a real one.</summary>
    private static void PrintFirstPicture(Bench bench, TimeSpan beforeScreen)
    {
        bench.Session.StartGame();
        bench.Session.Host.RunFrame();

        // The clock is read at the start of a frame, so the next one tells when the first was done.
        bench.Session.Host.RunFrame();
        Bench.Print("first_picture_ms", beforeScreen.TotalMilliseconds + Clock.RealTime * 1000);
    }

    private static bool Measure(PixelSize size, Action<Bench> measure)
    {
        using var screen = VirtualScreen.StartIfNeeded();
        var data = Directory.CreateTempSubdirectory("vantrel-bench-");
        try
        {
            using var session = new WindowSession(new() { DataDirectory = data.FullName, Size = size }, seed: 1);
            measure(new(session));
            Array.ForEach(Log.Errors, Console.Error.WriteLine);
            return Log.Errors.Length == 0;
        }
        finally
        {
            data.Delete(recursive: true);
        }
    }
}
