using Vantrel.Playtest.Robots;

namespace Vantrel.Playtest.Damaging;

/// <summary>
/// Starts the game on copies of a data folder in which one file is damaged or holds nonsense, and tells what then goes wrong.
/// </summary>
public sealed class DamageTrial
{
    private const int TapsInLevel = 3;

    private readonly Dictionary<string, byte[]> _sound;
    private readonly string[] _keptByAStart;

    public DamageTrial(string folder)
    {
        _sound = TrialGame.ReadAll(folder);
        var after = Start(_sound, playsOn: false).AtHome;
        _keptByAStart = [.. _sound.Keys.Where(name => Holds(after, name, _sound[name]))];
    }

    /// <summary>The files that can be damaged, by their paths within the data folder.</summary>
    public IEnumerable<string> FileNames =>
        _sound.Where(file => file.Value.Length > 0).Select(file => file.Key).Order(StringComparer.Ordinal);

    /// <summary>What the game has done wrong; nothing, if all is well.</summary>
    public IReadOnlyList<string> Run(string name, Damage damage, bool playsOn = true)
    {
        var damaged = Apply(damage, _sound[name]);
        try
        {
            var visit = Start(new(_sound) { [name] = damaged }, playsOn, name);
            return [.. Faults(visit, name, damaged)];
        }
        catch (PlaytestException failure)
        {
            return [failure.Message];
        }
    }

    /// <summary>The file with nonsense in each of its members in turn; nothing for a file without members.</summary>
    public IEnumerable<SpoiledFile> Spoil(string name) =>
        name.EndsWith(".prefs", StringComparison.Ordinal) ? PreferenceSpoiler.Spoil(_sound[name]) : JsonSpoiler.Spoil(_sound[name]);

    /// <summary>
    /// The player may lose whatever the spoiled member held, so only an error, a play that cannot go on and a level that is lost at the
    /// next start count as faults.
    /// </summary>
    public IReadOnlyList<string> Run(string name, SpoiledFile spoiled)
    {
        try
        {
            using var game = TrialGame.Boot(new(_sound) { [name] = spoiled.Content });
            game.Excuse(name);
            TrialGame.Load(game);
            var firstLevel = game.Player.MainGameLevel;
            Tour.Take(game);

            // What the game has made of the nonsense must not fail the next start.
            var level = Math.Max(firstLevel, game.Player.MainGameLevel);
            game.Restart();
            TrialGame.Load(game);
            return game.Player.MainGameLevel == level ? [] : [$"Level {level} is lost at the next start."];
        }
        catch (PlaytestException failure)
        {
            return [failure.Message];
        }
    }

    private IEnumerable<string> Faults(Visit visit, string name, byte[] damaged)
    {
        var isSetAside = visit.AtEnd.ContainsKey(name + Files.DamagedEnding);
        var isLogged = visit.Log.Any(line => line.Contains(Path.GetFileName(name)) && line.Contains("set aside"));
        if (isSetAside && !isLogged)
            yield return "It is set aside without a word in the log.";
        var isStillThere = visit.AtEnd.GetValueOrDefault(name, []).AsSpan().StartsWith(damaged);
        if (!isSetAside && damaged.Length > 0 && !isStillThere && !Holds(visit.AtEnd, name, _sound[name]))
            yield return "What was left of it is destroyed.";
        foreach (var other in _keptByAStart.Where(other => other != name && !Holds(visit.AtHome, other, _sound[other])))
            yield return $"{other} has changed too.";
    }

    private static byte[] Apply(Damage damage, byte[] sound) => damage switch
    {
        Damage.Emptied => [],
        // Not right in the middle, where two records of one size meet: what is left there would look whole.
        Damage.CutInHalf => sound[..((sound.Length - 1) / 2)],
        _ => Noise.Of(sound.Length),
    };

    private static Visit Start(Dictionary<string, byte[]> files, bool playsOn, string? damagedName = null)
    {
        using var game = TrialGame.Boot(files);
        if (damagedName is not null)
            game.Excuse(damagedName);
        TrialGame.Load(game);
        var atHome = TrialGame.ReadAll(game.DataDirectory);
        if (playsOn)
            PlayOn(game);
        return new(atHome, TrialGame.ReadAll(game.DataDirectory), game.LogLines);
    }

    /// <summary>Some files are read only when a level needs them.</summary>
    private static void PlayOn(Playthrough game)
    {
        game.EnterLevel();
        var robot = new Robot(game) { SecondsPerTap = 0.2 };
        robot.TapUntil(() => robot.Taps >= TapsInLevel);
        PreparedWin.ComeHome(triples: 5);
        game.Run(1);
    }

    private static bool Holds(Dictionary<string, byte[]> files, string name, byte[] content) =>
        files.TryGetValue(name, out var found) && found.SequenceEqual(content);

    private sealed record Visit(Dictionary<string, byte[]> AtHome, Dictionary<string, byte[]> AtEnd, IReadOnlyList<string> Log);
}
