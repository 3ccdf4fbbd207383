/*
 * Lets a soak run for a number of simulated hours and judges it by its faults and by the growth of
 * the heap. Play advances the soak by up to an hour at a time and collects a report after each
 * step; meanwhile Print is called back for each fault and fills the list that Run counts at the
 * end. Success takes an empty list, and a growth that is below the limit or could not be measured.
 */
using Vantrel.Desktop;
using Vantrel.Playtest;
using Vantrel.Playtest.Soaking;

namespace Vantrel.Workbench.Verbs;

/// <summary>Runs a <see cref="Soak"/> and prints what it finds as it goes.</summary>
internal sealed class SoakVerb : IVerb
{
    /// <summary>
    /// Compared with the last report's heap less the first one's. A heap that shrinks gives a
    /// negative growth and passes.
    /// </summary>
    private const double MostGrowthMegabytes = 20;

    public string Name => "soak";

    public string Usage => """
        --hours H [--seed 1] [--level N] [--data DIR]
            Plays H simulated hours without a window, from a fresh install or from level N: random input, resizes, clock jumps and restarts,
            mixed with the robot's play. The second half is one unbroken run. Prints each fault with the actions before it, then
            "soak_errors", "soak_dead_ends", "soak_negative_counts", "soak_wrong_counts" (home at rest shows other gold or props than the
            profile holds) and "soak_growth_mb" (the heap, from the end of the first hour to the last; a soak of an hour or less has none).
        """;

    public int Run(Arguments arguments)
    {
        var hours = arguments.Number("hours", 0) is > 0 and var given
            ? given
            : throw new CannotStartException("--hours takes a number above 0, such as 10 or 0.5.");
        // Stays null without the option, so that the soak and the line for repeating it can tell
        // no level from level 1.
        var level = arguments.Has("level") ? arguments.Level(1) : (int?)null;
        PlaytestOptions options = new() { Seed = arguments.Whole("seed", 1), Level = level, DataDirectory = arguments.Folder("data") };
        arguments.RefuseUnread();

        List<(FindingKind Kind, string Headline)> findings = [];
        var reports = Play(hours, options, finding => Print(finding, findings, options.Seed));
        // The pattern needs two reports, and a soak of up to an hour has only one.
        double? growth = reports is [var first, .., var last] ? last.HeapMegabytes - first.HeapMegabytes : null;
        Console.WriteLine($"screens: {string.Join(' ', reports[^1].Screens)}");
        Console.WriteLine($"soak_errors {findings.Count(found => found.Kind == FindingKind.Error)}");
        Console.WriteLine($"soak_dead_ends {findings.Count(found => found.Kind == FindingKind.DeadEnd)}");
        Console.WriteLine($"soak_negative_counts {findings.Count(found => found.Kind == FindingKind.NegativeCount)}");
        Console.WriteLine($"soak_wrong_counts {findings.Count(found => found.Kind == FindingKind.WrongCount)}");
        Console.WriteLine(growth is null ? "Too short to measure the heap's growth." : $"soak_growth_mb {growth:0.0}");
        if (findings.Count == 0 && growth is null or < MostGrowthMegabytes)
            return ExitCode.Success;
        var levelOption = level is null ? "" : $" --level {level}";
        Console.WriteLine($"Failed. To repeat it: ./workbench soak --hours {hours} --seed {options.Seed}{levelOption}");
        return ExitCode.Crash;
    }

    private static List<SoakReport> Play(double hours, PlaytestOptions options, Action<Finding> found)
    {
        using var soak = new Soak(TimeSpan.FromHours(hours), options);
        // Has to be attached before the first RunUntil, or early faults would be missed.
        soak.Found += found;
        List<SoakReport> reports = [];
        // The last step may be shorter: 2.5 hours run until 1, 2 and 2.5, while 2 hours run until
        // 1 and 2.
        for (var hour = 1; hour < hours + 1; hour++)
        {
            var report = soak.RunUntil(TimeSpan.FromHours(Math.Min(hour, hours)));
            reports.Add(report);
            Console.WriteLine($"{report.Played.TotalHours:0.00} h: level {report.Level}, {report.Restarts} restarts, "
                + $"{report.Screens.Count} screens, heap {report.HeapMegabytes:0.0} MB, process {Environment.WorkingSet >> 20} MB");
        }

        return reports;
    }

    /// <summary>A fault that comes again is only counted.</summary>
    private static void Print(Finding finding, List<(FindingKind, string)> earlier, int seed)
    {
        // The kind and the first two lines stand for the fault, so two of a kind that differ only
        // further down are taken for the same.
        var summary = (finding.Kind, string.Join(' ', finding.Text.Split('\n').Take(2)));
        if (!earlier.Contains(summary))
            Console.WriteLine($"Seed {seed}: {finding}");
        earlier.Add(summary);
    }
}
