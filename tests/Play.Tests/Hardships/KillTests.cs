/*
 * Repeats an action with a kill after different writes and checks what the next start finds. Each
 * test gives KillTrial.Run three steps: one sets up a game, one acts, and one reads the outcome as
 * a plain value. The assertions then go over the values that come back, and the two purchase tests
 * also rely on their order, with the finished action last. InNearlyWonLevel sets up a level about
 * to be won, and WinIfLost repeats a win that the kill has undone, so that outcomes can be
 * compared.
 */
using Vantrel.Content.Shop.Tables;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.Lives;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Play.Tests.Events;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using Vantrel.Playtest.Damaging;

namespace Vantrel.Play.Tests.Hardships;

/// <summary>
/// Whichever write of an action is the last before a kill, what the action brings is there once, or comes with the next win.
/// </summary>
public sealed class KillTests
{
    private const string SaucersForGold = "42";

    [Fact]
    public void A_first_start_brings_the_welcome_gold_and_the_difficulty_that_follows_the_player()
    {
        var starts = KillTrial.Run(
            static () => Playthrough.Start(),
            static game =>
            {
                game.Tap("Accept");
                game.RunUntilScene("GuideGame");
            },
            static game => (Gold(game), CoreAssets.LevelLayerActive.Value));

        // Also after a kill in the midst of the first start, the gold must end at 150, neither
        // missing nor given twice.
        Assert.All(starts, start => Assert.Equal((150, true), start));
    }

    [Fact]
    public void The_win_that_ends_a_race_brings_its_prize()
    {
        var prizes = KillTrial.Run(
            static () => InNearlyWonLevel(22, arrange: static () => EventPlays.JoinRace(wins: 14)),
            static game => game.Win(),
            static game =>
            {
                WinIfLost(game, level: 22);
                // Five props in the order of Names and then the gold, as one string, so that a
                // missing or doubled part of the prize shows in the failure message.
                return string.Join(' ', ReactStore.Props.Names.Append(ItemNames.GoldCoins).Select(game.Player.QueryItemCount));
            });

        Assert.All(prizes, prize => Assert.Equal("1 0 1 1 1 165", prize));
    }

    [Fact]
    public void A_win_counts_once_in_the_race()
    {
        var steps = KillTrial.Run(
            static () => InNearlyWonLevel(22, arrange: static () => EventPlays.JoinRace(wins: 3)),
            static game => game.Win(),
            static game =>
            {
                WinIfLost(game, level: 22);
                EventPlays.Race.UpdateRace();
                return EventPlays.Race.RacerCompletedLevels[0];
            });

        // Three wins before and one more make 4, whether the win outlived the kill or was made
        // again; a win counted twice would give 5.
        Assert.All(steps, step => Assert.Equal(4, step));
    }

    [Fact]
    public void A_win_that_counts_has_given_the_life_back_and_fed_the_piggy_bank()
    {
        var gains = KillTrial.Run(
            static () => InNearlyWonLevel(10),
            static game =>
            {
                game.Robot.TapUntil(() => game.Game!.CollectionSlot.CollectedCount == 2);
                HoldWorkers();
                game.Win();
            },
            static game => (game.Player.MainGameLevel, PowerManager.Instance.Power, PigBankManager.Default.Progress > 0));

        // Where the kill undid the win, the level is still 10 and there is nothing to compare.
        // Once it is 11, the life and the piggy bank must have been saved too.
        Assert.All(gains.Where(gain => gain.MainGameLevel > 10), gain => Assert.Equal((11, 5, true), gain));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_win_that_fills_both_chests_brings_what_they_hold(int levelChestsBefore)
    {
        var contents = KillTrial.Run(
            () => InNearlyWonLevel(10, AlmostFillStarChest, () => Prefs.Default.SetInt("level-BoxCount", levelChestsBefore)),
            static game => game.Win(),
            static game =>
            {
                WinIfLost(game, level: 10);
                var props = ReactStore.Props.Names.Sum(game.Player.QueryItemCount);
                return (Gold(game) > 150, props, PowerManager.Instance.IsUnlimited || PowerManager.Instance.UnReleaseUd > 0);
            });

        // Both rows expect gold above 150. With a count of 1 before the win, the chests hold one
        // prop and no unlimited lives; with 2 they hold no prop, but unlimited lives that run or
        // still wait in UnReleaseUd.
        Assert.All(contents, content => Assert.Equal((true, levelChestsBefore == 1 ? 1 : 0, levelChestsBefore == 2), content));
    }

    [Fact]
    public void A_refill_for_gold_costs_nothing_before_the_lives_are_there()
    {
        var purses = KillTrial.Run(
            static () =>
            {
                var game = Playthrough.AtHome(level: 5, new()
                {
                    Profile = static player => player.AddItem(ItemNames.GoldCoins, PowerPurchaseView.Price),
                });
                PowerManager.Instance.Power = 0;
                game.Run();
                return game;
            },
            static game =>
            {
                Router.Current.Push(PowerPurchaseView.Path);
                game.Tap("RefillForGold");
            },
            static game => (Gold(game), PowerManager.Instance.Power));

        // 150 gold with no lives would mean that the player has paid and got nothing. Lives that
        // are there before the gold is taken are let through.
        Assert.DoesNotContain((150, 0), purses);
        Assert.Equal((150, 5), purses[^1]);
    }

    [Fact]
    public void A_pack_for_gold_is_paid_for_and_there_at_once()
    {
        var price = (int)BundleCatalog.Create().Single(static bundle => bundle.ProductId == SaucersForGold).Price;
        var purses = KillTrial.Run(
            () => Playthrough.AtHome(level: 21, new() { Profile = player => player.AddItem(ItemNames.GoldCoins, price) }),
            static _ => PurchaseClient.StartPurchase(21, "", BundleManager.Default.GetBundle(SaucersForGold), static _ => { }),
            static game => (Gold(game), game.Player.QueryItemCount(ItemNames.Magnet)));

        // Distinct keeps the order of first appearance, so this asks for exactly two states:
        // unpaid without magnets, then paid with three. A kill that left one half of the trade
        // would add a third.
        Assert.Equal([(150 + price, 0), (150, 3)], purses.Distinct());
    }

    /// <summary>In a level of which only one kind of item is left.</summary>
    private static Playthrough InNearlyWonLevel(int level, Action<Player>? profile = null, Action? arrange = null)
    {
        var game = Playthrough.AtHome(level, new() { Profile = profile });
        // Runs with the game at home and before the level is entered, whereas profile is handed
        // over with the options that the game starts from.
        arrange?.Invoke();
        ClearMost(game);
        return game;
    }

    /// <summary>
    /// The level must be entered before the message is published, since the message acts on the
    /// level that is open.
    /// </summary>
    private static void ClearMost(Playthrough game)
    {
        game.EnterLevel();
        new NextLevel().Publish();
    }

    /// <summary>The files that workers write then come only once the game waits for them.</summary>
    private static void HoldWorkers()
    {
        // The thread is taken here because CurrentThread inside a job would be the worker's own.
        // Each job spins until this thread blocks in a wait, and four jobs per processor, 32 on a
        // machine with eight, keep the workers busy so that later work has to queue.
        var game = Thread.CurrentThread;
        for (var job = 0; job < 4 * Environment.ProcessorCount; job++)
            Workers.RunAside(() => SpinWait.SpinUntil(() => game.ThreadState.HasFlag(ThreadState.WaitSleepJoin)));
    }

    /// <summary>
    /// Does nothing if the win was saved, which a level above the given one shows; otherwise it
    /// clears and wins the level again. Either way the player ends one win further.
    /// </summary>
    private static void WinIfLost(Playthrough game, int level)
    {
        if (game.Player.MainGameLevel > level)
            return;
        ClearMost(game);
        game.Win();
    }

    /// <summary>
    /// Leaves the chest one star short, so that the stars of the next win fill it.
    /// </summary>
    private static void AlmostFillStarChest(Player player) => player.AddStarProgress(ChestRules.Stars - 1, removeLastValue: false);

    /// <summary>
    /// Adds the gold still held back to the gold owned, so the sum is the same before and after the
    /// payout: 150 and 8 held back count as 158 both times.
    /// </summary>
    private static int Gold(Playthrough game) => game.Player.QueryItemCount(ItemNames.GoldCoins) + game.Player.UnSavedGoldCount;
}
