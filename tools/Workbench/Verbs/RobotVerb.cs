/*
 * Plays the chosen levels with the robot and judges the outcomes, in this process or dealt out to
 * children, which run this same verb with --jobs 1. Run picks one of two sources of report lines,
 * and both are lazy: levels are played, and children started, only as Summarise walks through the
 * lines. It must walk them once and to the end, as a second walk would play again, and the
 * children are waited for after the last line.
 */
using System.Diagnostics;
using Vantrel.Desktop;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Workbench.Verbs;

/// <summary>Has the robot play a range of levels. There is one host to a process, so more than one job means child processes.</summary>
internal sealed class RobotVerb : IVerb
{
    private const int LevelsPerSeed = 10_000;
    private const double LeastWonShare = 0.85;

    public string Name => "robot";

    public string Usage => $"""
        --levels A-B [--seed 1] [--jobs N] [--every 1] [--pace 1.5] [--boosters]
            Plays each level (or every Nth) without a window and without props, a tap every 1.5 s, in N processes.
            With --boosters each play opens with the magnet and the stopwatch, and as far as its level has them with the full wizard hat
            and a tile.
            Prints a line for each, then "robot_won_share" and "robot_stuck". A level plays alike whenever its seed is the same.
            Fails if the robot is stuck in a level or wins less than {LeastWonShare:0%} of them.
        """;

    public int Run(Arguments arguments)
    {
        var levels = Levels(arguments.Text("levels"), Math.Max(1, arguments.Whole("every", 1)));
        var seed = arguments.Whole("seed", 1);
        var pace = arguments.Number("pace", (float)Robot.HumanPace);
        // Half the processors may round down to 0, which becomes 1. Having no more jobs than
        // levels also means that PlaySideBySide gets at least two levels, whose distance it needs.
        var jobs = Math.Clamp(arguments.Whole("jobs", Environment.ProcessorCount / 2), 1, levels.Length);
        var hasBoosters = arguments.Has("boosters");
        arguments.RefuseUnread();
        var lines = jobs == 1
            ? levels.Select(level => Robot.PlayLevel(level, OptionsFor(level, seed, hasBoosters), pace).ToString())
            : PlaySideBySide(levels, jobs, $"--seed {seed} --pace {pace}{(hasBoosters ? " --boosters" : "")}");
        return Summarise(lines);
    }

    private static PlaytestOptions OptionsFor(int level, int seed, bool hasBoosters)
    {
        // Level 12 with seed 2 plays on 20012, which no other seed shares as long as levels stay
        // below 10000.
        var options = new PlaytestOptions { Seed = seed * LevelsPerSeed + level };
        return hasBoosters ? options.WithAllBoosters(level) : options;
    }

    private static int[] Levels(string? range, int every)
    {
        // A word that is no number becomes 0 and fits no case below, so "12-" is refused. 2-10
        // with every 3 gives 2, 5, 8.
        var bounds = range?.Split('-').Select(word => int.TryParse(word, out var level) ? level : 0).ToArray();
        return bounds switch
        {
            [>= 1 and var only] => [only],
            [>= 1 and var first, var last] when last >= first => [.. Enumerable.Sequence(first, last, every)],
            _ => throw new CannotStartException("--levels takes a level or a range of them, such as 12 or 2-200."),
        };
    }

    /// <summary>Deals the levels out in turn, and reads the children's lines in the same turn, so that they come in order.</summary>
    private static IEnumerable<string> PlaySideBySide(int[] levels, int jobs, string options)
    {
        // Levels 2, 5, 8, 11, 14 with two jobs give a step of 6: one child plays 2, 8, 14, the
        // other 5, 11.
        var step = (levels[1] - levels[0]) * jobs;
        var program = $"\"{typeof(RobotVerb).Assembly.Location}\" robot --jobs 1 {options}";
        Process[] children = [.. levels.Take(jobs).Select(first => Start($"{program} --levels {first}-{levels[^1]} --every {step}"))];
        foreach (var (index, level) in levels.Index())
        {
            // A child that has ended early yields null for each level it still owes, and each of
            // those counts as stuck.
            var line = children[index % jobs].StandardOutput.ReadLine();
            yield return line ?? new RobotReport(level, Outcome.Stuck, "Its process has crashed.").ToString();
        }

        // A child judges only its own share of the levels, so its summary and its exit code are not read.
        foreach (var child in children)
        {
            child.WaitForExit();
            child.Dispose();
        }
    }

    private static Process Start(string arguments) =>
        Process.Start(new ProcessStartInfo("dotnet", arguments) { RedirectStandardOutput = true })!;

    private static int Summarise(IEnumerable<string> lines)
    {
        List<string> outcomes = [];
        foreach (var line in lines)
        {
            Console.WriteLine(line);
            // Relies on the text of RobotReport: cut at each space and colon, its third piece has
            // to be the outcome's name, or the counts below miss it.
            outcomes.Add(line.Split(' ', ':')[2]);
        }

        var stuck = outcomes.Count(outcome => outcome == nameof(Outcome.Stuck));
        // Levels refuses an empty range, so this does not divide by zero. 17 won of 20 is just
        // enough.
        var wonShare = (double)outcomes.Count(outcome => outcome == nameof(Outcome.Won)) / outcomes.Count;
        Console.WriteLine($"robot_won_share {wonShare:0.###}");
        Console.WriteLine($"robot_stuck {stuck}");
        if (wonShare < LeastWonShare)
            Console.WriteLine($"The robot has won less than its budget of {LeastWonShare:0%}.");
        return stuck == 0 && wonShare >= LeastWonShare ? ExitCode.Success : ExitCode.Crash;
    }
}
