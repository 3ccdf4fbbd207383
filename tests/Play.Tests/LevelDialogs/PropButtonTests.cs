using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.LevelScene.Slots;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Screens.Playing;
using Vantrel.Game.Session;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Play.Tests.Presentation;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.LevelDialogs;

public sealed class PropButtonTests
{
    private static readonly string[] _props = [ItemNames.BoxAdder, ItemNames.Magnifier, ItemNames.Agitator];

    [Fact]
    public void A_locked_button_ignores_taps()
    {
        using var game = Playthrough.InLevel(9, new() { Profile = DialogPlays.Stocked });
        game.Run(3);
        game.TapAt(((MainGameView)game.View!).Magnifier.Button.Rect.OnScreen().Center);
        game.Run(2);
        Assert.Equal(("/MainGame", 0, 1), (game.Route, game.Game!.MatchNum, game.Player.QueryItemCount(ItemNames.Magnifier)));
    }

    [Theory]
    [InlineData(5, ItemNames.BoxAdder)]
    [InlineData(10, ItemNames.Magnifier)]
    [InlineData(15, ItemNames.Agitator)]
    public void The_guide_uncovers_the_button_and_gives_one_free_use_that_costs_no_stock(int level, string prop)
    {
        using var game = Playthrough.InLevel(level, new() { Profile = DialogPlays.Stocked });
        game.Tap(prop);
        Assert.DoesNotContain("tool_use", game.Events);
        game.Run(2.1);
        Assert.Contains("Free", game.Texts);
        Assert.False(Sight.IsShown(ButtonOf(game, prop).LockImage), "The lock's grey plate still covers the button.");
        game.Tap(prop);
        game.Run(1);
        Assert.Contains("tool_use", game.Events);
        Assert.DoesNotContain("Free", game.Texts);
        Assert.Equal(
            (1, 0, 1),
            (game.Player.QueryItemCount(prop), game.Player.QueryItemFreeCount(prop), game.Shown.MatchProps(prop).Count.Value));
    }

    [Theory]
    [InlineData(10, ItemNames.Magnifier)]
    [InlineData(15, ItemNames.Agitator)]
    public void A_free_use_that_was_not_taken_ends_with_its_play(int level, string prop)
    {
        using var game = Playthrough.InLevel(level, new() { Profile = DialogPlays.Stocked });
        game.RunUntil(() => game.Texts.Contains("Free"));

        game.EnterLevel();

        game.Run(2.1);
        Assert.DoesNotContain("Free", game.Texts);
        game.Tap(prop);
        game.Run(1);
        Assert.Equal(0, game.Player.QueryItemCount(prop));
    }

    [Theory]
    [InlineData(5)]
    [InlineData(10)]
    [InlineData(15)]
    public void A_restart_in_the_middle_of_the_guide_leaves_no_button_that_sparkles_as_free(int level)
    {
        using var game = Playthrough.InLevel(level, new() { Profile = DialogPlays.Stocked });
        game.Run(0.2);

        game.PlayAgain();

        Assert.DoesNotContain(_props, prop => ButtonOf(game, prop).IsFreeState);
    }

    private static PropsButton ButtonOf(Playthrough game, string prop) => prop switch
    {
        ItemNames.Magnifier => ((MainGameView)game.View!).Magnifier,
        ItemNames.Agitator => ((MainGameView)game.View!).Agitator,
        _ => Scenes.First<CollectionSlotAdderBehaviour>()!.BoxAdderPropsBtn,
    };

    [Theory]
    [InlineData(ItemNames.Agitator, "Shuffle")]
    [InlineData(ItemNames.BoxAdder, "SlotOpen")]
    public void What_a_prop_moves_is_heard(string prop, string sound)
    {
        using var game = Playthrough.InLevel(16, new() { Profile = DialogPlays.Stocked });
        game.Tap(prop);
        game.Run(2);
        Assert.Single(game.Sounds, sound);
    }

    [Theory]
    [InlineData(ItemNames.Magnifier, 100, "BuyForGold")]
    [InlineData(ItemNames.Agitator, 120, "BuyForGold")]
    [InlineData(ItemNames.BoxAdder, 60, "BuyForGold")]
    [InlineData(ItemNames.Magnifier, 150, "Free", "Continue")]
    public void A_missing_prop_is_offered_while_the_clock_stands_and_flies_to_its_button(string prop, int goldLeft, params string[] taps)
    {
        using var game = Playthrough.InLevel(16);
        Assert.False(Sight.IsShown(ButtonOf(game, prop).AmountText), "A number shows beside the sign that offers more.");
        game.Tap(prop);
        var seconds = game.SecondsLeft();
        game.Run(2);
        Assert.Equal(seconds, game.SecondsLeft());
        Array.ForEach(taps, tap => game.Tap(tap));
        game.RunUntilRoute("/MainGame");
        Assert.Equal(0, game.Shown.MatchProps(prop).Count.Value);
        var button = ButtonOf(game, prop).Button.Rect.OnScreen();
        Assert.True(button.Contains(WatchFlight(game, prop)), $"The {prop} has not landed on its button.");
        game.Run(1);
        Assert.Equal((1, 1), (game.Shown.MatchProps(prop).Count.Value, game.Saved().QueryItemCount(prop)));
        game.AssertGold(goldLeft);
    }

    [Fact]
    public void A_new_price_in_the_item_table_is_shown_paid_and_counted_in_an_offers_worth()
    {
        using var game = Playthrough.InLevel(16);
        Database.Register(new ItemData
        {
            Definitions = [.. Database.Resolve<ItemData>().Definitions.Select(item => new ItemDefinition { Name = item.Name, Price = 60 })],
        });
        game.Tap(ItemNames.Magnifier);
        game.Run(1);
        Assert.Contains("60", game.Texts);

        game.Tap("BuyForGold");
        game.RunUntilRoute("/MainGame");

        game.AssertGold(90);
        Assert.Equal("180%", BundleManager.Default.GetBundle("40")!.RateText);
    }

    /// <summary>Runs until the bought prop counts, and returns where its icon was last seen.</summary>
    private static Vector2 WatchFlight(Playthrough game, string prop)
    {
        var place = Vector2.Zero;
        game.RunUntil(() =>
        {
            var icon = Scenes.All<Image>().SingleOrDefault(image => image.IsActiveAndEnabled && image.Node.Name == prop);
            place = icon?.Rect.OnScreen().Center ?? place;
            return game.Shown.MatchProps(prop).Count.Value > 0;
        }, seconds: 1);
        return place;
    }

    [Fact]
    public void A_missing_prop_is_still_offered_after_a_visit_to_the_shop_that_bought_nothing()
    {
        using var game = Playthrough.InLevel(16, new() { Profile = player => player.ConsumeItem(ItemNames.GoldCoins, 150) });
        game.Tap(ItemNames.Magnifier);
        game.Tap("BuyForGold");
        game.RunUntilRoute("/Store");

        game.Tap("Close");
        game.Run(1);

        Assert.Equal("/PropsNotEnough/Magnifier", game.Route);
    }

    [Theory]
    [InlineData(ItemNames.Magnifier)]
    [InlineData(ItemNames.BoxAdder)]
    public void A_purchase_that_arrives_during_a_props_flight_does_not_show_the_prop_twice(string prop)
    {
        using var game = Playthrough.InLevel(11);
        game.Tap(prop);
        game.Tap("BuyForGold");
        PurchaseClient.Distribute(BundleManager.Default.GetBundle("4"));
        game.Run(2);
        Assert.Equal(1, game.Shown.MatchProps(prop).Count.Value);
    }

    [Fact]
    public void A_bundle_bought_on_the_card_closes_only_its_own_dialog()
    {
        using var game = Playthrough.InLevel(21);
        Router.Current.Push("/GameFail?NextLevel=21");
        foreach (var tap in (string[])["Saucer", "BuyBundle", "StandInSheet/Buy", "Collect"])
            game.Tap(tap);
        game.Run(3);
        Assert.Equal("/GameFail", game.Route);
        Assert.InRange(game.Shown.Magnet.Count.Value, 1, game.Saved().QueryItemCount(ItemNames.Magnet));
    }

    [Fact]
    public void A_value_pack_is_offered_once_a_day_and_the_guide_waits_for_it()
    {
        using var game = Playthrough.AtHome(15, new()
        {
            Profile = player => Array.ForEach([ItemNames.Agitator, ItemNames.BoxAdder], prop => player.AddItem(prop, 1)),
        });
        Director.Instance.CutScene(SceneKeys.MainGame);
        game.RunUntilRoute("/ChargingBundleDialog");
        Assert.False(UIPreferences.GetPropsGuideState(ItemNames.Agitator));
        game.Tap("Close");
        game.RunUntil(() => UIPreferences.GetPropsGuideState(ItemNames.Agitator));

        new GameUI.GameStarted(15).Publish();
        Assert.Equal("/MainGame", game.Route);
    }
}
