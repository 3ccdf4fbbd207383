/*
 * Runs in two roles, chosen by the "child" argument. The parent starts a copy of this program on
 * one temporary directory, lets it save for a random while, kills it, then opens the same
 * directory itself and compares. The child writes rising numbers into the storages and reports a
 * number on standard output once its save has ended. Those lines fill the dictionary of saved
 * numbers that passes from kill to kill, and a storage that reads lower than its entry counts as a
 * loss.
 */
using System.Diagnostics;

namespace Vantrel.Workbench.Kills;

/// <summary>Kills a process that is saving, over and over, and checks that nothing it had saved is gone.</summary>
internal sealed class KillsVerb : IVerb
{
    /// <summary>
    /// Exclusive upper bound, counted from the end of the child's first round and not from its
    /// start: the wait is 0 to 119 ms.
    /// </summary>
    private const int LongestLifeMilliseconds = 120;

    public string Name => "kills";

    public string Usage => """
        [--times 300] [--seed 1]
            A child process saves in a loop through each kind of storage and is killed at a random moment.
            After each kill, all that had been saved must be there. Prints "kills" and "kills_lost".
        """;

    public int Run(Arguments arguments)
    {
        // In the child this call does not return: its loop has no end, and the kill stops it.
        if (arguments.Text("child") is { } childDirectory)
            SaveForEver(childDirectory);
        var times = arguments.Whole("times", 300);
        var random = new Random(arguments.Whole("seed", 1));
        arguments.RefuseUnread();
        // Checked before the directory is made, so that a refused call leaves none behind.
        if (times < 1)
            throw new CannotStartException("--times takes a number above 0, such as 300.");
        var directory = Directory.CreateTempSubdirectory("vantrel-kills-");
        var saved = new Dictionary<string, int>();
        var lost = 0;
        using (var progress = new Progress(times))
        {
            for (var kill = 0; kill < times; kill++)
            {
                KillWhileSaving(directory.FullName, random.Next(LongestLifeMilliseconds), saved);
                // Counts kills and not storages: two storages found behind after the same kill add
                // 1.
                lost += HasLost(directory.FullName, saved) ? 1 : 0;
                progress.Advance();
            }
        }
        directory.Delete(recursive: true);
        Console.WriteLine($"kills {times}\nkills_lost {lost}");
        return lost == 0 ? 0 : 1;
    }

    /// <summary>Prints a storage's name and number each time that a save has ended.</summary>
    private static void SaveForEver(string directory)
    {
        using var host = Host.Headless(new() { DataDirectory = directory });
        var storages = NumberStorage.OpenAll();
        // Going on from the highest number held gives each storage a higher one than it has,
        // whichever the last kill cut off. With 8, 8 and 7 on disk the next round writes 9; an
        // empty directory reads as 0 and begins at 1.
        for (var number = storages.Max(storage => storage.Read()) + 1; ; number++)
        {
            foreach (var storage in storages)
            {
                var saving = storage.Write(number);
                host.StepUntil(() => saving.IsCompleted);
                // Printed after the save's task has completed, since the parent takes the line as
                // a promise that the number can be read back.
                Console.WriteLine($"{storage.Name} {number}");
            }
        }
    }

    private static void KillWhileSaving(string directory, int milliseconds, Dictionary<string, int> saved)
    {
        string[] words = [typeof(KillsVerb).Assembly.Location, "kills", "--child", directory];
        using var child = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
        // The first round is slow with compiling; a kill within it would nearly always hit the same storages.
        var firstRound = new List<string>();
        // The database comes last in OpenAll, so its line ends the round. By then every storage
        // has an entry in the dictionary, which HasLost needs for its lookups.
        do
            firstRound.Add(child.StandardOutput.ReadLine()
                ?? throw new CannotStartException("The saving process has ended by itself: see its error above."));
        while (!firstRound[^1].StartsWith(NumberStorage.LastName, StringComparison.Ordinal));
        // Serves as the random delay, as the child does not end by itself.
        child.WaitForExit(milliseconds);
        child.Kill();
        // Kill does not wait for the end, and the directory must have no writer left when HasLost
        // opens it.
        child.WaitForExit();
        // What the child printed before its death can still be read from the pipe. Later lines
        // overwrite earlier ones, so the last number reported stays; the empty piece after the
        // final line break does not fit the pattern.
        foreach (var line in firstRound.Concat(child.StandardOutput.ReadToEnd().Split('\n')))
            if (line.Split(' ') is [var name, var digits] && int.TryParse(digits, out var number))
                saved[name] = number;
    }

    /// <summary>
    /// A higher number than reported is no loss: the child may die between the end of a save and
    /// its line. With 41 reported, 42 passes and 40 or 0 fails.
    /// </summary>
    private static bool HasLost(string directory, Dictionary<string, int> saved)
    {
        using var host = Host.Headless(new() { DataDirectory = directory });
        var behind = NumberStorage.OpenAll().Where(storage => storage.Read() < saved[storage.Name]).ToList();
        behind.ForEach(storage => Console.Error.WriteLine($"{storage.Name} had saved {saved[storage.Name]} and holds {storage.Read()}."));
        return behind.Count > 0;
    }
}
