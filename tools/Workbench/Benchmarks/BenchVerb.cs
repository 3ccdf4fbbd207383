/*
 * Runs the chosen benchmarks one after another, each in a child process that repeats this command
 * line with a data folder added. The presence of that folder option decides the role: without it,
 * Run starts and awaits the children through RunApart; with it, Run measures the first chosen
 * benchmark in its own process through Measure. The child's exit code travels back to the parent,
 * which returns the highest of them.
 */
using System.Diagnostics;
using Vantrel.Desktop;

namespace Vantrel.Workbench.Benchmarks;

/// <summary>
/// Measures speed and memory in a real window. Each benchmark has a process of its own, in which no code has been warmed up by
/// another.
/// </summary>
internal sealed class BenchVerb : IVerb
{
    /// <summary>Tells the process of a benchmark that it is one, and names its data folder.</summary>
    private const string DataOption = "measure-in";

    private readonly IBenchmark[] _benchmarks = [.. Implementations.Of<IBenchmark>()];

    public string Name => "bench";

    public string Usage => $"""
        [--only {string.Join('|', _benchmarks.Select(benchmark => benchmark.Name))}] [--size WxH] [--explain MS]
            Prints figures of speed and memory, one a line. Frame times leave out the wait for the next frame.
            Its window must keep the focus, since a level waits without it.
            "--explain" tells where the time went in each frame that took longer than that.
        """;

    public int Run(Arguments arguments)
    {
        var only = arguments.Text("only");
        var data = arguments.Text(DataOption);
        // Without a number, "--explain" gives 0, so each frame that takes longer than 0 ms is
        // explained; null turns tracing off.
        float? explained = arguments.Has("explain") ? arguments.Number("explain", 0) : null;
        IBenchmark[] chosen = [.. _benchmarks.Where(benchmark => only is null || benchmark.Name == only)];
        if (chosen.Length == 0)
            throw new CannotStartException($"There is no benchmark \"{only}\": ./workbench alone lists them.");
        var size = arguments.Size(chosen[0].WindowSize);
        arguments.RefuseUnread();
        return data is null ? chosen.Max(RunApart) : Measure(chosen[0], new() { DataDirectory = data, Size = size }, explained);
    }

    private static int RunApart(IBenchmark benchmark)
    {
        using var screen = VirtualScreen.StartIfNeeded();
        var folder = Directory.CreateTempSubdirectory("vantrel-bench-");
        try
        {
            // The first of these words is the program's own path, which dotnet needs in order to
            // run it again.
            string[] arguments = [.. Environment.GetCommandLineArgs(), $"--{DataOption}", Path.Combine(folder.FullName, "data")];
            // A child measures only its first match, so the name must be added unless the user has
            // given it.
            var start = new ProcessStartInfo("dotnet", arguments.Contains("--only") ? arguments : [.. arguments, "--only", benchmark.Name]);
            if (benchmark.NeedsEmptyCache)
                start.Environment[HostOptions.CacheVariable] = Path.Combine(folder.FullName, "cache");
            using var process = Process.Start(start)!;
            process.WaitForExit();
            return process.ExitCode;
        }
        finally
        {
            // The child has ended by now, so its data and cache can go, even after a failure.
            folder.Delete(recursive: true);
        }
    }

    private static int Measure(IBenchmark benchmark, PlayOptions options, float? explained)
    {
        using var session = new WindowSession(options, seed: 1, waitsForMonitor: false);
        benchmark.Run(new(session, explained));
        Array.ForEach(Log.Errors, Console.Error.WriteLine);
        // An error in the log fails the run even though its figures have been printed.
        return Log.Errors.Length == 0 ? ExitCode.Success : ExitCode.Crash;
    }
}
