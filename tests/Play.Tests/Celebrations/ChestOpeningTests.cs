/*
 * Checks how the chests on the home screen open, pay out and survive a restart. A test typically
 * brings a player home with a full chest, taps it, then claims it or asks for an ad to double it.
 * Afterwards it compares up to three views of the result: the saved player, the counters on the
 * screen and the events sent. Saved and shown values may differ while a chest is open, so the
 * order of taps, waits and checks matters. Each test starts a game of its own and disposes of it.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Celebrations.Rewards;
using Vantrel.Game.Lives;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Play.Tests.LevelDialogs;
using Vantrel.Playtest;
using Vantrel.Playtest.Robots;
using static Vantrel.Play.Tests.Celebrations.Homecoming;
using Reward = Vantrel.Game.Model.Profile.Items.Reward;

namespace Vantrel.Play.Tests.Celebrations;

public sealed class ChestOpeningTests
{
    private const string Chest = "Stage/Chest";

    [Fact]
    public void The_first_chest_is_only_claimed_and_leads_nowhere()
    {
        using var game = Playthrough.InLevel(1);
        new Robot(game) { SecondsPerTap = 0.3 }.Play();
        game.Tap("Claim");
        game.RunUntilScene("Home");
        game.Tap(Chest);
        game.RunUntil(() => game.CanTap("Claim"));
        Assert.DoesNotContain("Double", game.Texts);
        var (name, count) = game.Player.LevelChestRewardData!.ChestItems!.Single();

        // The expected gold starts from the 150 held before; the chest adds to it when its one
        // item is gold, so the check holds for a prop as well.
        game.Tap("Claim");
        game.SeeCelebrationsOut();
        game.AssertHomeAnswers();
        Assert.Equal(150 + (name == ItemNames.GoldCoins ? count : 0), game.Gold());
        Assert.Equal(game.Gold(), game.Shown.Gold.Count.Value);
        Assert.Equal(Vector3.One, Scenes.First<LevelOpenCongratulationController>()!.Image.Node.LocalScale);
        Assert.Equal(0, LevelRing);
    }

    [Fact]
    public void A_chest_hops_until_it_is_opened()
    {
        using var game = After(1);
        game.RunUntil(() => game.CanTap(Chest));
        var foot = Scenes.First<LevelChestOpenRewardView>()!.ChestParent.Find("Figure/Foot")!;
        // Taken as the resting height once the chest accepts taps; the hop is then measured
        // against it.
        var ground = foot.LocalPosition.Y;

        // Three idle seconds come first, so the hop seen next belongs to the waiting and not to
        // the arrival of the chest.
        game.Run(3);

        game.RunUntil(() => foot.LocalPosition.Y > ground + 40, seconds: 1.5, "the waiting chest to hop");
    }

    [Fact]
    public void A_whole_ad_grants_every_item_once_more()
    {
        using var game = After(10);
        game.ShowInLevelChest(new(ItemNames.GoldCoins, 50), new(ItemNames.Magnet, 1));
        // The chest's contents were set by hand, so the gold waiting to be paid is set to match
        // its 50.
        game.Player.UnSavedGoldCount = 50;
        var magnets = game.Player.QueryItemCount(ItemNames.Magnet);
        game.Tap(Chest);
        // Opening the chest already pays the gold into the saved player, 150 + 50 = 200, while the
        // counter stays at 150 until the claim.
        Assert.Equal((200, 150), (game.Gold(), game.Shown.Gold.Count.Value));

        game.Tap("Double");
        game.Tap("Continue");
        game.Run(1.5);
        // The row now shows the doubled amounts: 50 gold became 100 and one magnet became x2.
        Assert.Superset(new HashSet<string> { "100", "x2", "NEW" }, game.Texts.ToHashSet());
        Assert.False(game.CanTap("Double"));

        game.Tap("Claim");
        game.Run(2);
        // The ad adds another 50 gold, from 200 to 250, and one magnet to the count read before
        // opening. The counters have caught up by now.
        Assert.Equal((250, 250, magnets + 1), (game.Gold(), game.Shown.Gold.Count.Value, game.Shown.Magnet.Count.Value));
        Assert.Equal(
            ["level_chest_open", "level_chest_tapclick", "level_chest_bonus_click", "coin_get", "tool_get", "level_chest_claim"],
            game.Events.SkipWhile(name => name != "level_chest_open").Where(name => name.Contains("chest") || name.EndsWith("_get")));
    }

    [Theory]
    [InlineData(10, "Claim")]
    [InlineData(20, "Double", "Continue", "Claim")]
    public void After_a_level_chest_with_a_prop_comes_one_with_minutes_of_unlimited_lives(int minutes, params string[] taps)
    {
        using var game = After(10);
        var prop = game.Player.LevelChestRewardData!.ChestItems!.Single().ItemName;
        // The prop counts as owned before the chest is even tapped; opening it is only the show.
        Assert.Equal(1, game.Player.QueryItemCount(prop));
        game.SeeCelebrationsOut();

        // The next chest draws from the table of boosters, of which only the lives are unlocked before level 20.
        game.Player.LevelChest.MergeTotalValue(game.Player.LevelChest.UnlockRequired);
        PreparedWin.ComeHome();
        game.Tap(Chest);
        game.RunUntil(() => game.Texts.Contains("x10m"));
        var endlessLives = Assets.Require<Sprite>("Icons/PowerInfinite");
        Assert.Equal(endlessLives, Scenes.First<ChestRewardSlots>()!.RewardItems1[0].ItemImage.Sprite);
        // The first case claims the ten minutes as they are, the second doubles them to twenty.
        Array.ForEach(taps, tap => game.Tap(tap));
        Assert.Equal(endlessLives, Scenes.All<Image>().Single(image => image.Node.Name == ItemNames.Power).Sprite);
        game.Run(2);
        // The time is in seconds and already running, so ten minutes may read from 590 to 600.
        Assert.InRange(PowerManager.Instance.Prop.TickTimes, minutes * 60 - 10, minutes * 60);

        // They were saved as waiting, too, in case the game ended before they had flown in.
        game.Restart();
        // The same range after the restart shows that the saved minutes were neither lost nor paid
        // a second time.
        Assert.InRange(PowerManager.Instance.Prop.TickTimes, minutes * 60 - 10, minutes * 60);
    }

    [Fact]
    public void A_prop_is_called_new_only_in_the_first_chest_that_holds_it()
    {
        using var game = After(10);
        foreach (var isNew in (bool[])[true, false])
        {
            game.ShowInLevelChest(new Reward(ItemNames.Magnet, 1));
            game.Tap(Chest);
            game.Run(1.5);
            Assert.Equal(isNew, game.Texts.Contains("NEW"));

            game.SeeCelebrationsOut();
            // Fills the chest again without playing the levels in between, so that the second pass
            // has one to open.
            game.Player.LevelChest.MergeTotalValue(game.Player.LevelChest.UnlockRequired);
            PreparedWin.ComeHome();
        }
    }

    [Fact]
    public void Without_an_ad_nothing_is_doubled_and_the_player_can_leave_even_while_one_loads()
    {
        using var game = Playthrough.AtHome(10, new()
        {
            Prepare = () => Devices.Install<IAdPlugin>(new HouseAdPlugin { Script = HouseScript.NoFill }),
        });
        PreparedWin.ComeHome();
        game.Tap(Chest);
        // Read after the tap, so whatever the chest itself pays is included and a later rise could
        // come only from doubling.
        var gold = game.Gold();

        game.Tap("Double");
        game.RunUntil(() => game.Texts.Contains("No reward this time. Try again!"));
        game.Tap("Double");
        game.Tap("Claim");
        game.Run(1);
        // A claim tapped right after Double has not gone through a second later. The next request
        // is left open for the celebrations to be seen out over it.
        Assert.DoesNotContain("level_chest_claim", game.Events);
        game.Tap("Double");
        game.SeeCelebrationsOut();

        game.AssertHomeAnswers();
        Assert.Equal((gold, gold), (game.Gold(), game.Shown.Gold.Count.Value));
    }

    [Fact]
    public void Escape_claims_an_opened_chest_while_its_bonus_is_still_on_offer()
    {
        using var game = After(10);
        game.Tap(Chest);
        game.RunUntil(() => game.CanTap("Double"));

        game.PressKey(Key.Escape);
        game.Run(1);

        // Exactly one claim must be sent; a second would fail here as well as none.
        Assert.Single(game.Events, "level_chest_claim");
        Assert.DoesNotContain("Double", game.Texts);
    }

    [Fact]
    public void Two_full_chests_open_in_turn_and_their_rings_end_at_the_saved_values()
    {
        // The 1200 stars fill the star chest with the same win that fills the level chest.
        using var game = After(20, stars: 1200);
        game.SeeCelebrationsOut();

        game.AssertHomeAnswers();
        Assert.Equal(
            ["star_chest_open", "star_chest_claim", "level_chest_open", "level_chest_claim"],
            game.Events.Where(name => name.EndsWith("chest_open") || name.EndsWith("chest_claim")));
        Assert.False(game.Player.StarChestProgress.CanUnlock || game.Player.LevelChest.CanUnlock);
        // The rings are animated apart from the saved counters, so both must end where the saved
        // progress stands.
        Assert.Equal((game.Player.StarChestProgress.Progress, game.Player.LevelChest.Progress), (StarRing, LevelRing));
        Assert.Equal(game.Gold(), game.Shown.Gold.Count.Value);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_gold_of_two_chests_that_one_win_fills_adds_up_and_a_win_before_they_open_adds_none(bool winsAgain)
    {
        using var game = After(1, stars: 1200);
        var starGold = game.Player.StarChestRewardData!.ChestItems!.Single().Count;
        // This win comes while both chests still wait, and the total below is the same with or
        // without it.
        if (winsAgain)
            PreparedWin.ComeHome();

        game.SeeCelebrationsOut();
        game.Run(2);

        // The 150 held before, the star chest's gold and the 50 of the level chest.
        game.AssertGold(150 + starGold + 50);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void Closing_the_game_at_any_point_pays_a_chest_exactly_once(int taps)
    {
        using var game = After(1);
        // Adds the gold still waiting to the gold already held, which gives the one total that
        // must come out wherever the game is closed.
        var gold = game.Gold() + game.Player.UnSavedGoldCount;
        Assert.True(game.Player.UnSavedGoldCount > 0, "The first chest holds gold.");
        // With 0 taps the chest is untouched, with 1 it is open, and with 2 it is claimed; the run
        // after it lasts as many seconds.
        foreach (var tap in ((string[])[Chest, "Claim"]).Take(taps))
            game.Tap(tap);
        game.Run(taps);

        game.Restart();
        game.RunUntilScene("Home");
        game.Run(2);
        // Gold lost would leave the total short, and gold paid twice would exceed it; nothing may
        // be left waiting or ready to open.
        Assert.Equal((gold, 0, false), (game.Gold(), game.Player.UnSavedGoldCount, game.Player.LevelChest.CanUnlock));
        Assert.Empty(Templates);
    }

    [Fact]
    public void An_item_that_joins_the_row_moves_the_others_aside()
    {
        using var game = After(10);
        game.ShowInLevelChest(new Reward(ItemNames.GoldCoins, 50));
        game.Tap(Chest);
        game.Run(1.5);
        var slots = Scenes.First<ChestRewardSlots>()!;

        slots.TestReward1();
        // Gives the row time to rearrange before the positions are read.
        game.Run(0.6);

        Assert.Equal(
            [(ItemNames.GoldCoins, -190f), (ItemNames.BoxAdder, 190f)],
            slots.Totals.Select(item => (item.Name, item.Slot.Root.LocalPosition.X)));
        Assert.Contains("x1", game.Texts);
    }
}
