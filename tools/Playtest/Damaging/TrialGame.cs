namespace Vantrel.Playtest.Damaging;

/// <summary>Starts the game on a copy of a data folder, whatever state its files are in.</summary>
internal static class TrialGame
{
    /// <param name="files">The folder's files by their paths within it.</param>
    /// <param name="isWritten">Runs when they lie in their places and nothing has been read yet.</param>
    /// <param name="utcNow">The time of the start; left out, that of every fresh playthrough.</param>
    public static Playthrough Boot(Dictionary<string, byte[]> files, Action? isWritten = null, DateTime? utcNow = null)
    {
        var starts = 0;
        var options = new PlaytestOptions();
        return Playthrough.Start(options with
        {
            UtcNow = utcNow ?? options.UtcNow,
            Prepare = () =>
            {
                if (++starts > 1)
                    return;
                WriteAll(files);
                isWritten?.Invoke();
            },
        });
    }

    /// <summary>Runs until the home screen or the tutorial is there.</summary>
    public static void Load(Playthrough game)
    {
        game.RunUntil(() => IsThroughLoading(game), what: "loading to end");
        game.Run(1);
    }

    /// <summary>Lets the game log what it must about a file that it cannot use.</summary>
    public static void Excuse(this Playthrough game, string name) =>
        Array.ForEach([Path.GetFileName(name), "Deserialize failed"], game.ExpectError);

    /// <summary>A player whose answer is lost is asked about privacy again.</summary>
    private static bool IsThroughLoading(Playthrough game)
    {
        if (game.Scene is "Home" or "GuideGame")
            return true;
        if (Sight.Find("Accept") is { } control)
            InputQueue.Current.Tap(Sight.Middle(control));
        return false;
    }

    public static Dictionary<string, byte[]> ReadAll(string folder)
    {
        var files = new Dictionary<string, byte[]>();
        foreach (var path in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            try
            {
                if (Path.GetFileName(path) != ".lock")
                    files[Path.GetRelativePath(folder, path)] = File.ReadAllBytes(path);
            }
            catch (FileNotFoundException)
            {
                // A worker has just deleted it, such as the guard copy of an archive that it has written.
            }
        }

        return files;
    }

    private static void WriteAll(Dictionary<string, byte[]> files)
    {
        foreach (var (name, content) in files)
        {
            // The game's own way of writing waits for the disk, which would be a good part of each trial.
            Directory.CreateDirectory(Path.GetDirectoryName(Files.PathOf(name))!);
            File.WriteAllBytes(Files.PathOf(name), content);
        }
    }
}
