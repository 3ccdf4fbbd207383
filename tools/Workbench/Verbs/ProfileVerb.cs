/*
 * Makes a saved game by running a playthrough on the given folder, with the chosen level and with
 * the gold and props that Endow hands out. Run makes its checks before it calls Write, so a
 * refused call starts no game.
 */
using Vantrel.Desktop;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Vantrel.Playtest;

namespace Vantrel.Workbench.Verbs;

/// <summary>Writes a saved game, from which the real program can be started at any level.</summary>
internal sealed class ProfileVerb : IVerb
{
    private const int Gold = 1000;
    private const int OfEachProp = 3;

    public string Name => "profile";

    public string Usage => """
        --level N --data DIR
            Writes a saved game whose next level is N, with some gold and props. Play it with ./play --data DIR.
        """;

    public int Run(Arguments arguments)
    {
        var level = arguments.Level(1);
        var directory = arguments.Folder("data");
        arguments.RefuseUnread();
        // Level gives a plain number, so the text is asked whether the option was there at all.
        if (string.IsNullOrEmpty(arguments.Text("level")) || directory is null)
            throw new CannotStartException(
                "A profile needs a level and a folder: ./workbench profile --level 12 --data /tmp/level12");
        if (File.Exists(Path.Combine(directory, Store.PlayerKey)))
            throw new CannotStartException($"{directory} holds a saved game already: name another folder, or empty this one.");
        Write(level, directory);
        Console.WriteLine($"./play --data {directory}");
        return ExitCode.Success;
    }

    private static void Write(int level, string directory)
    {
        using var game = Playthrough.Start(new()
        {
            Level = level,
            Profile = Endow,
            DataDirectory = directory,
            UtcNow = DateTime.UtcNow,
            FirstScene = null,
        });
        game.Run();
    }

    /// <summary>
    /// Gold is topped up by the difference: a player with 250 gets 750 and ends at 1000. Props are
    /// added to what is there, so a second call would give three more of each.
    /// </summary>
    public static void Endow(Player player)
    {
        player.AddItem(ItemNames.GoldCoins, Gold - player.QueryItemCount(ItemNames.GoldCoins));
        foreach (var prop in ReactStore.Props.Names)
            player.AddItem(prop, OfEachProp);
    }
}
