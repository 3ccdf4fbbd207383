namespace Vantrel.Playtest.Damaging;

/// <summary>
/// Plays an action, and then starts the game again from everything that a kill during it could have left: the data folder as it lay before
/// each write, and after the last.
/// </summary>
public static class KillTrial
{
    /// <summary>Time for the workers' writes, and for whatever the screens do once the action has ended.</summary>
    private const double SettlingSeconds = 1;

    /// <param name="begin">Leads to where the action can be played.</param>
    /// <param name="action">What a kill cuts short.</param>
    /// <param name="look">Tells what has come of the action. It sees each new start once loading has ended.</param>
    /// <returns>What was seen, in the order of the writes.</returns>
    public static IReadOnlyList<T> Run<T>(Func<Playthrough> begin, Action<Playthrough> action, Func<Playthrough, T> look)
    {
        var (remains, utcNow) = Play(begin, action);
        return [.. remains.Select(files => StartFrom(files, utcNow, look))];
    }

    private static (List<Dictionary<string, byte[]>> Remains, DateTime UtcNow) Play(Func<Playthrough> begin, Action<Playthrough> action)
    {
        using var game = begin();
        var remains = new List<Dictionary<string, byte[]>>();
        void Keep() => remains.Add(TrialGame.ReadAll(game.DataDirectory));
        Files.BeforeWrite = Keep;
        action(game);
        game.Run(SettlingSeconds);
        Files.BeforeWrite = null;
        Keep();
        return (remains, game.Host.Time.UtcNow);
    }

    private static T StartFrom<T>(Dictionary<string, byte[]> files, DateTime utcNow, Func<Playthrough, T> look)
    {
        using var game = TrialGame.Boot(files, utcNow: utcNow);
        TrialGame.Load(game);
        return look(game);
    }
}
