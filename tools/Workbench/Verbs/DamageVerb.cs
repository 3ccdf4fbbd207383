/*
 * Tries out a game on spoiled data, with one process as leader and others as players. Run builds
 * the array of cases in both; the leader sends a child the number of a case, and the child runs it
 * and answers with one line. Only numbers name the cases between them, so both sides must build
 * the same array in the same order from the same folder. Lead replaces a child that crashes or
 * hangs, and goes on with its share.
 */
using System.Diagnostics;
using Vantrel.Desktop;
using Vantrel.Playtest.Damaging;

namespace Vantrel.Workbench.Verbs;

/// <summary>Runs a <see cref="DamageTrial"/> with every file of a data folder. Child processes play, since a game may hang.</summary>
internal sealed class DamageVerb : IVerb
{
    /// <summary>
    /// Counts for each answer; for a child's first one it also covers the start of the process and
    /// the building of its cases.
    /// </summary>
    private static readonly TimeSpan _patience = TimeSpan.FromMinutes(2);

    public string Name => "damage";

    public string Usage => """
        DIR [--only TEXT] [--jobs N]
            Starts the game on copies of that data folder, with each file in turn emptied, cut in half and filled with noise,
            and with each stored member in turn absent, negative, huge and of another type, and plays on. Then holds, refuses and ruins
            each file at the start, at home, while a level opens, at its win and in a purchase. --only picks the trials whose title has
            that text.
            Prints what went wrong, then "damage_trials" and "damage_faults". "soak --hours 2 --data DIR" makes a well-played folder.
        """;

    public int Run(Arguments arguments)
    {
        var folder = arguments.Plain(0, "The data folder");
        var only = arguments.Text("only") ?? "";
        // At least 1, since the shares below are formed modulo this number.
        var jobs = Math.Max(1, arguments.Whole("jobs", Environment.ProcessorCount));
        var isChild = arguments.Has("child");
        arguments.RefuseUnread();
        var trial = Directory.Exists(folder) ? new DamageTrial(folder) : throw new CannotStartException($"There is no folder {folder}.");
        var moments = new MomentTrial(folder);
        Case[] cases =
        [
            .. trial.FileNames.SelectMany(name => CasesOf(trial, name)),
            .. from name in moments.FileNames
               from trouble in Enum.GetValues<Trouble>()
               from moment in Enum.GetValues<Moment>()
               select new Case($"{name}, {trouble} {moment}", () => moments.Run(name, trouble, moment)),
        ];
        if (isChild)
            return Serve(cases);

        // The filter picks numbers and leaves the array whole, because a child is started without
        // --only and counts through all cases.
        var chosen = Enumerable.Range(0, cases.Length).Where(number => cases[number].Title.Contains(only)).ToArray();
        if (chosen.Length == 0)
            throw new CannotStartException($"No trial has \"{only}\" in its title: widen --only.");
        // With 4 jobs, cases 1, 5 and 9 form one share. A remainder that no chosen number has gets
        // no share and no child.
        var shares = chosen.GroupBy(number => number % jobs);
        var faults = 0;
        using (var progress = new Progress(chosen.Length))
            faults = Task.WhenAll(shares.Select(share => Task.Run(() => Lead(share, cases, folder, progress)))).Result.Sum();
        Console.WriteLine($"damage_trials {chosen.Length}\ndamage_faults {faults}");
        return faults == 0 ? ExitCode.Success : ExitCode.Crash;
    }

    private static Case[] CasesOf(DamageTrial trial, string name) =>
    [
        .. Enum.GetValues<Damage>().Select(damage => new Case($"{name}, {damage}", () => trial.Run(name, damage))),
        .. trial.Spoil(name).Select(spoiled => new Case($"{name}, {spoiled.Member} {spoiled.Nonsense}", () => trial.Run(name, spoiled))),
    ];

    /// <summary>A child answers each number of a case with one line, which is empty if all is well.</summary>
    private static int Serve(Case[] cases)
    {
        // Ends when the leader closes the input. Line breaks inside a fault are replaced, as a
        // second line would be read as the answer to the next case.
        while (Console.ReadLine() is { } number)
            Console.WriteLine(string.Join(" ", cases[int.Parse(number)].Run()).ReplaceLineEndings(" "));
        return ExitCode.Success;
    }

    /// <summary>Has one child after another try these cases, and answers how many went wrong.</summary>
    private static async Task<int> Lead(IEnumerable<int> numbers, Case[] cases, string folder, Progress progress)
    {
        var child = StartChild(folder);
        var faults = 0;
        foreach (var number in numbers)
        {
            var answer = await Ask(child, number);
            progress.Advance();
            if (answer is "")
                continue;
            Console.WriteLine($"{cases[number].Title}: {answer ?? "The game has crashed or hangs."}");
            faults++;
            // After a timeout the old child could still answer, and its late line would be taken
            // for the next case. A fresh one keeps questions and answers in step.
            if (answer is null)
            {
                child.Kill();
                child.Dispose();
                child = StartChild(folder);
            }
        }

        child.StandardInput.Close();
        await child.WaitForExitAsync();
        child.Dispose();
        return faults;
    }

    private static Process StartChild(string folder) => Process.Start(
        new ProcessStartInfo("dotnet", [typeof(DamageVerb).Assembly.Location, "damage", folder, "--child"])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;

    /// <summary>
    /// Answers null when the child is silent for too long, when its pipe is broken, or when its
    /// output has ended, for which ReadLineAsync gives null without an exception.
    /// </summary>
    private static async Task<string?> Ask(Process child, int number)
    {
        try
        {
            await child.StandardInput.WriteLineAsync($"{number}");
            return await child.StandardOutput.ReadLineAsync().WaitAsync(_patience);
        }
        catch (Exception error) when (error is TimeoutException or IOException)
        {
            return null;
        }
    }

    private sealed record Case(string Title, Func<IReadOnlyList<string>> Run);
}
