/*
 * Checks what a player meets after losing a level: the price of a revive, the warnings on the way
 * out, and the cancelling of an advertisement that never answers. Each test starts its own
 * playthrough inside a level and loses it with FillTheBar or RunOutOfTime, which return once the
 * matching revive route is open. It then taps buttons by name, and short runs let the screen
 * change before its texts are read.
 */
using Vantrel.Game.Core.State;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Screens.Playing;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Plugin.House;
using Vantrel.Play.Tests.Levels;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.LevelDialogs;

public sealed class ReviveTests
{
    [Fact]
    public void Gold_revives_cost_more_each_time_and_are_charged_once()
    {
        // The player owns 150 gold from the start, so 350 more make the 500 counted below.
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.AddItem(ItemNames.GoldCoins, 350) });
        var gold = 500;
        foreach (var (fee, lose) in new (int, Action)[] { (100, game.FillTheBar), (150, game.RunOutOfTime), (200, game.FillTheBar) })
        {
            lose();
            game.RunUntil(() => game.CanTap($"{fee}"));
            game.Tap("ReviveForGold");
            game.Run(2);
            Assert.Equal("/MainGame", game.Route);
            Assert.False(game.Game!.IsFailed);
            game.AssertGold(gold -= fee);
        }

        // The fees of 100, 150 and 200 have left 50 gold, too little for a fourth revive, so the
        // same button opens the store and takes nothing.
        game.RunOutOfTime();
        game.Tap("ReviveForGold");
        Assert.Equal("/Store", game.Route);
        game.AssertGold(50);
    }

    [Fact]
    public void After_a_full_bar_the_player_reads_how_much_time_is_left_and_how_many_stars_are_at_stake()
    {
        using var game = Playthrough.InLevel(5);
        game.EarnStars();
        game.FillTheBar();
        Assert.Contains($"Time left: {MainGameView.FormatTime(game.SecondsLeft())}", game.Texts);
        game.Tap("Close");
        game.Run(0.7);
        game.AssertWarnsOfStars();
    }

    [Fact]
    public void Items_that_fly_back_into_the_box_shade_it_on_their_way_and_lie_over_all_else_until_they_land()
    {
        using var game = Playthrough.InLevel(5);
        game.FillTheBar();
        var item = (Entity)game.Game!.CollectionSlot.CreateSnapshot().First();
        // Lists the layers that draw the item at the moment of the call, so it has to be called
        // anew after each stretch of time.
        MeshLayerKind[] Layers() =>
        [
            .. Scenery.Current.Compose().Steps.ToArray().Select(step => step.Layer).OfType<MeshLayer>()
                .Where(layer => layer.Draws.Exists(draw => draw.Renderer.Node == item.Node))
                .Select(layer => layer.Kind),
        ];
        Assert.Equal([MeshLayerKind.Loose], Layers());

        game.Tap("ReviveForGold");
        game.Run(0.25);
        // A quarter of a second into the flight both layers draw the item; half a second later
        // only the pile does.
        Assert.Equal([MeshLayerKind.Pile, MeshLayerKind.Loose], Layers());
        game.Run(0.5);
        Assert.Equal([MeshLayerKind.Pile], Layers());
    }

    [Fact]
    public void A_retry_begins_again_with_the_lowest_fee()
    {
        using var game = Playthrough.InLevel(5);
        game.RunOutOfTime();
        game.Tap("ReviveForGold");
        game.RunUntilRoute("/MainGame");
        game.RunOutOfTime();
        // The number of closes depends on the warnings shown, so the loop goes by the route
        // instead of a count.
        while (game.Route != "/GameFail")
            game.Tap("Close");

        game.Tap("Try again");
        game.RunUntil(() => game.Game is { IsStarted: true, IsFailed: false });
        game.RunOutOfTime();

        game.RunUntil(() => game.CanTap("100"));
    }

    [Fact]
    public void An_ad_revives_without_a_fee()
    {
        using var game = Playthrough.InLevel(5);
        game.RunOutOfTime();
        game.Tap("ReviveForAd");
        game.Tap("Continue");
        game.RunUntilRoute("/MainGame");
        // The revive sets the clock to about 60 seconds, and the starting 150 gold stays
        // untouched.
        Assert.InRange(game.SecondsLeft(), 59, 60);
        game.AssertGold(150);
    }

    [Fact]
    public void Closing_passes_the_loss_tips_to_the_fail_screen_and_a_retry_costs_one_life()
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.AddWizardHatLevel() });
        game.EarnStars();
        game.RunOutOfTime();
        foreach (var tip in (string[])["You will lose your wizard hat!", "You will lose"])
        {
            game.Tap("Close");
            game.Run(0.7);
            // The filter also catches the offer of 60 seconds, so the comparison fails if that
            // text stays beside the tip or if both tips show at once.
            Assert.Equal([tip], game.Texts.Where(text => text.StartsWith("You will") || text.StartsWith("Get 60")));
        }

        game.Tap("Close");
        game.RunUntilRoute("/GameFail");
        Assert.Equal(2, game.Saved().LastFewGameResults[0]);
        game.Tap("Try again");
        game.RunUntil(() => game.Game is { IsStarted: true, IsFailed: false });
        Assert.Equal(3, PowerManager.Instance.Power);
    }

    [Fact]
    public void Fast_clicks_on_the_close_button_lose_nothing_before_its_warning_can_be_read()
    {
        using var game = Playthrough.InLevel(5, new() { Profile = player => player.AddWizardHatLevel() });
        game.RunOutOfTime();
        game.Tap("Close");
        // The clicks fall 0.15, 0.3 and 0.45 seconds after the first, at the same spot, and must
        // not dismiss the hat warning.
        for (var click = 0; click < 3; click++)
        {
            game.Run(0.15);
            game.TapAt(Pointer.Position);
        }

        game.Run(1);
        Assert.Contains("You will lose your wizard hat!", game.Texts);
    }

    [Fact]
    public void While_an_ad_loads_the_first_close_only_cancels_it()
    {
        using var game = Playthrough.InLevel(5, new()
        {
            Prepare = () => Devices.Install<IAdPlugin>(new HouseAdPlugin { Script = new() { NeverAnswers = true } }),
        });
        game.RunOutOfTime();
        game.Tap("ReviveForAd");
        Assert.False(game.CanTap("ReviveForGold"));
        game.Tap("Close");
        game.Run(0.7);
        // Had the close counted as a refusal, the offer of 60 more seconds would have given way to
        // a warning or to the fail screen.
        Assert.Contains("No reward this time. Try again!", game.Texts);
        Assert.Contains("Get 60 more seconds!", game.Texts);
        Assert.True(game.CanTap("ReviveForGold"));
    }
}
