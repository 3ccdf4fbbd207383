/*
 * Blocks saving while the game is played, and checks that progress stays in memory and reaches the
 * disk once the way is free. RefuseSaves returns the folders that stand in the way, and deleting
 * them lets saves through again. A restart then shows what was really stored. The race test blocks
 * a single file instead, and the refill test keeps the block to its end.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Lives;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Play.Tests.Events;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;

namespace Vantrel.Play.Tests.Hardships;

/// <summary>A folder in the place of each scratch file makes every save fail, as a full disk does.</summary>
public sealed class FullDiskTests
{
    [Fact]
    public void A_level_is_won_all_the_same_and_the_last_good_save_stays()
    {
        using var game = Playthrough.InLevel(level: 2);
        var lastGoodSave = File.ReadAllText(game.PathOf(Store.PlayerKey));
        var obstacles = RefuseSaves(game);

        Assert.Equal(Outcome.Won, new Robot(game) { SecondsPerTap = 0.3 }.Play().Outcome);
        game.Tap("Claim");
        game.RunUntilScene("Home");
        game.SeeCelebrationsOut();
        Assert.Equal(3, game.Player.MainGameLevel);
        // At this point the win exists only in memory: the player is at level 3, but the file
        // still holds the text read before the block.
        Assert.Equal(lastGoodSave, File.ReadAllText(game.PathOf(Store.PlayerKey)));

        Array.ForEach(obstacles, obstacle => obstacle.Delete());
        game.EnterLevel();
        game.Restart();
        Assert.Equal(3, game.Player.MainGameLevel);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_could_not_be_saved_is_saved_a_little_later_or_when_the_game_closes(bool closesAtOnce)
    {
        using var game = Playthrough.AtHome(level: 5);
        PigBankManager.Default.Progress = 10;
        game.Run();
        var obstacles = RefuseSaves(game);
        // The 30 triples of this win join the 10 set above, which makes the 40 expected after the
        // restart.
        PreparedWin.ComeHome(triples: 30);
        Prefs.Default.SetInt("volume", 3);
        BundleStorage.OnDailyFreeGot();
        game.Run(12);

        Array.ForEach(obstacles, obstacle => obstacle.Delete());
        // If the game stays open, the pending saves must get through during Run. Refusing saves
        // again afterwards proves that the restart reads those, not ones made at the closing. If
        // it closes at once, the closing is their only chance.
        if (!closesAtOnce)
        {
            game.Run(6);
            Assert.Equal(6, game.SavedJson["mainGameLevel"].Whole);
            RefuseSaves(game);
        }
        game.Restart();
        Assert.Equal(6, game.Player.MainGameLevel);
        Assert.Equal((40, 3), (PigBankManager.Default.Progress, Prefs.Default.GetInt("volume")));
        Assert.Equal(Clock.DayNumber, BundleStorage.GetDailyFreeGot());
    }

    [Theory]
    [InlineData(Store.PlayerKey)]
    [InlineData(Store.MagicRaceKey)]
    public void The_prize_of_a_race_comes_once_although_one_file_is_refused_until_the_game_closes(string file)
    {
        // From 13 wins, the first win makes 14 with saving still possible; the second, made with
        // one file blocked, ends the race.
        using var game = EventPlays.AtHome(level: 21, static () => EventPlays.JoinRace(wins: 13));
        PreparedWin.ComeHome();
        game.ExpectError(Files.ScratchEnding);
        var obstacle = Directory.CreateDirectory(game.PathOf(file + Files.ScratchEnding));
        PreparedWin.ComeHome();
        game.Run(1);

        // The obstacle goes only after the closing, so this file cannot be saved before the next
        // start.
        game.Restart(whileClosed: obstacle.Delete);
        game.RunUntilScene("Home");
        Assert.Equal((1, false), (game.Player.QueryItemCount(ItemNames.Magnet), EventPlays.Race.IsJoined));
        // One more win and restart would show a second magnet if the prize were still pending.
        PreparedWin.ComeHome();
        game.Restart();
        Assert.Equal(1, game.Player.QueryItemCount(ItemNames.Magnet));
    }

    [Fact]
    public void A_refill_of_lives_that_the_disk_refuses_costs_no_gold()
    {
        using var game = Playthrough.AtHome(level: 5);
        PowerManager.Instance.Power = 0;
        game.Run();
        RefuseSaves(game);

        Router.Current.Push(PowerPurchaseView.Path);
        game.Tap("RefillForGold");
        game.RunUntilRoute("/Home");

        Assert.Equal((5, 150), (PowerManager.Instance.Power, game.Player.QueryItemCount(ItemNames.GoldCoins)));
    }

    /// <summary>
    /// Covers the files that exist at the time of the call, so whatever a test wants refused must
    /// have been saved before. The spread fills the array at once, so all obstacles stand when the
    /// method returns.
    /// </summary>
    private static DirectoryInfo[] RefuseSaves(Playthrough game)
    {
        game.ExpectError(Files.ScratchEnding);
        var files = Directory.GetFiles(game.DataDirectory, "*", SearchOption.AllDirectories);
        return [.. files.Select(path => Directory.CreateDirectory(path + Files.ScratchEnding))];
    }
}
