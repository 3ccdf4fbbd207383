using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Events.PiggyBank;
using Vantrel.Game.Home.Entrances;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;
using static Vantrel.Play.Tests.Events.EventPlays;

namespace Vantrel.Play.Tests.Events;

public sealed class PiggyBankTests
{
    private static PigBankManager Jar => PigBankManager.Default;

    /// <summary>The points that the ring on the home screen stands for.</summary>
    private static int RingPoints => (int)MathF.Round((Scenes.First<PigBankEntrance>()!.ProgressImage.FillAmount - 0.127f) / 0.746f * 400);

    [Fact]
    public void The_pig_appears_with_its_first_coins_and_introduces_itself()
    {
        using var game = AtHome(level: 3);
        Assert.False(game.CanTap("PiggyBank"));

        game.EnterLevel();
        // Read while the level is still loaded. The win puts one point into the jar for each
        // matched set.
        var sets = game.Game!.Level.PairMatchNum;
        game.Win();
        game.Tap("Claim");
        game.RunUntilScene("Home");
        // After 0.2 seconds the ring must still stand at its old value, because the new points are
        // celebrated later in the run.
        game.Run(0.2);
        Assert.Equal(0, RingPoints);
        game.RunUntil(() => game.Texts.Contains("Piggy Bank"));
        game.Tap("Close");
        game.RunUntilRoute("/Progress/SelectBoosters");
        game.Tap("Close");
        game.RunUntil(() => game.CanTap("PiggyBank"));

        Assert.Equal((sets, sets), (Jar.Progress, RingPoints));
    }

    /// <summary>
    /// The cases lie on both sides of the limits: 199 points cannot be broken, 200 can, and 400 is
    /// a full jar with a label of its own.
    /// </summary>
    [Theory]
    [InlineData(199, "Piggy", false)]
    [InlineData(200, "Breakable", true)]
    [InlineData(400, "Break now", true)]
    public void Label_and_button_follow_the_stored_points(int points, string label, bool canBreak)
    {
        using var game = AtHome(level: 5, () => Jar.Progress = points);
        // The restart makes the game read the points back from its save, so the test covers the
        // stored value and not just the one in memory.
        game.Restart();
        game.RunUntilScene("Home");

        game.Tap(label);
        game.Run(1);

        Assert.Equal("/PigBankDialog", game.Route);
        Assert.Equal(canBreak, game.CanTap("Break"));
        // The ring starts at a fill of 0.127 and spans 0.746. A fill of 0.5 is therefore half of
        // the span, which stands for 200 points.
        Assert.Equal(points, RingPoints);
        var bar = ((PigBankBroker)game.View!).Slider;
        // Compares the widths on screen: 200 points must fill half of the bar. The tolerance of
        // 0.01 leaves room for the bar's drawing.
        var filled = bar.Fill!.OnScreen().Width / bar.Rect.OnScreen().Width;
        Assert.True(Math.Abs(filled - points / 400f) < 0.01f, $"With {points} points the dialog's bar is filled to {filled:P0}.");
    }

    [Fact]
    public void A_cancelled_break_changes_nothing_and_a_bought_one_pays_the_points()
    {
        using var game = AtHome(level: 5, () => Jar.Progress = 273);
        var gold = game.Player.QueryItemCount(ItemNames.GoldCoins);
        game.Tap("PiggyBank");
        // The price and Break are texts of the same purchase button. After the cancelled sheet the
        // test waits until it can be tapped again, or the second purchase would not begin.
        game.Tap("$0.99");
        game.Tap("StandInSheet/Cancel");
        game.RunUntil(() => game.CanTap("Break"));
        Assert.Equal((273, gold), (Jar.Progress, game.Player.QueryItemCount(ItemNames.GoldCoins)));

        game.Tap("Break");
        game.Tap("StandInSheet/Buy");
        game.RunUntil(() => game.CanTap("Claim"));
        Assert.Contains("273", game.Texts);
        Assert.Contains("PigBreak", game.Sounds);
        game.Tap("Claim");
        // Gives the gold counter time to run up to the stored amount before the two are compared.
        game.Run(1);

        Assert.Equal((gold + 273, gold + 273), (game.Player.QueryItemCount(ItemNames.GoldCoins), game.Shown.Gold.Count.Value));
        Assert.Equal(("/Home", 0, 0), (game.Route, Jar.Progress, RingPoints));
        Assert.Contains("Piggy", game.Texts);
    }

    [Fact]
    public void Breaking_the_pig_before_a_race_prize_is_claimed_does_not_show_the_prize_twice()
    {
        using var game = AtHome(level: 22, () => JoinRace(wins: 14));
        // The win adds its sets to 195, which takes the jar past the 200 that a break needs. The
        // same win is the player's fifteenth, so a race prize waits behind the pig's notice.
        Jar.Progress = 195;
        game.WinAndGoHome();
        game.Tap("Break");
        game.Tap("StandInSheet/Buy");
        game.Tap("Claim");
        game.Tap("OK");
        game.Tap("Open");
        game.Tap("Claim");
        game.RunUntilRoute("/Progress/MagicRace/Open");

        // The prize is stored with the win but shown when it is claimed. If the break had already
        // brought the display up to the stored gold, claiming would add the prize a second time
        // and the two would differ.
        Assert.Equal(game.Player.QueryItemCount(ItemNames.GoldCoins), game.Shown.Gold.Count.Value);
    }

    [Fact]
    public void A_purchase_that_ends_after_the_dialog_has_closed_still_empties_the_pig_on_the_home_screen()
    {
        using var game = AtHome(level: 5, () => Jar.Progress = 400);
        game.Tap("PiggyBank");
        // Break opens the store's sheet. Claim is then called directly and closes the dialog, so
        // the purchase is completed with no dialog left to receive it.
        game.Tap("Break");
        ((PigBankBroker)game.View!).Claim();

        game.Tap("StandInSheet/Buy");
        game.Run(3);

        Assert.DoesNotContain("Break now", game.Texts);
        Assert.Equal(0, RingPoints);
    }

    [Fact]
    public void A_break_that_was_paid_just_before_the_game_ended_pays_the_points_and_empties_the_pig()
    {
        using var game = AtHome(level: 5, () => Jar.Progress = 273);
        var gold = game.Player.QueryItemCount(ItemNames.GoldCoins);
        // The ledger names one purchase that was paid and not yet delivered. It is written while
        // the game is closed, so the next start has to find it and pay out.
        var ledger = $$"""{"purchases": [{"productId": "{{PigBankManager.BundleId}}", "token": "a"}]}""";

        game.Restart(whileClosed: () => File.WriteAllText(game.PathOf(StandInStore.FileName), ledger));
        game.RunUntilScene("Home");
        game.Run(1);

        Assert.Equal((gold + 273, 0, 0), (game.Player.QueryItemCount(ItemNames.GoldCoins), Jar.Progress, RingPoints));
    }

    [Fact]
    public void Without_its_bundle_the_button_stays_usable_and_the_jar_full()
    {
        using var game = AtHome(level: 5, () => Jar.Progress = 400);
        game.Tap("PiggyBank");
        ((PigBankBroker)game.View!).PigBankBundleId = "missing";
        // Has to be announced before the tap that raises it. The bundle id is exchanged on the
        // open dialog, since a new dialog would bring its own.
        game.ExpectError("cannot be broken");

        game.Tap("Break");
        game.Run(1);

        Assert.True(game.CanTap("Break"));
        Assert.Equal(400, Jar.Progress);
    }

    [Fact]
    public void After_a_lost_level_the_ring_shows_what_is_stored()
    {
        // The jar holds 80 and the win adds 40. After the lost level IncrementAmount still reads
        // 40, but the ring must stand at the stored 120 and not go back to 80 to fill again.
        using var game = AtHome(level: 5, () => Jar.Progress = 80);
        PreparedWin.ComeHome(triples: 40);
        game.SeeCelebrationsOut();
        game.EnterLevel();

        game.RunOutOfTime();
        while (game.Route != "/GameFail")
            game.Tap("Close");
        game.Tap("Close");
        game.RunUntilScene("Home");
        game.Run(1);

        Assert.Equal((40, 120), (Jar.IncrementAmount, RingPoints));
    }

    /// <summary>
    /// The last gain picks the animation: the window plays pig01 after a gain and pig02 when
    /// nothing was added.
    /// </summary>
    [Theory]
    [InlineData(1, "pig01")]
    [InlineData(0, "pig02")]
    public void The_window_plays_closes_itself_and_then_calls_back(int gain, string state)
    {
        using var game = AtHome(level: 5, () => (Jar.Progress, Jar.IncrementAmount) = (400, gain));
        string? routeAtCallback = null;
        Router.Current.AddRoute("/PigBankDialogSnap");

        // The callback travels as the route's argument and notes the route at the moment it is
        // called. It stays null if the window never calls it, which fails the last check.
        Router.Current.Push(new RouteLocation("/PigBankDialogSnap", new Action(() => routeAtCallback = game.Route)));
        // At 1.9 seconds the window is still open and its animation can be read; by 2.5 seconds it
        // must have closed. The callback has to see the home route, so it comes after the closing.
        game.Run(1.9);
        Assert.Equal(state, ((PiggyBankWindowController)game.View!).SpinGraphicAnimation.CurrentState);
        game.Run(0.6);

        Assert.Equal("/Home", routeAtCallback);
    }
}
