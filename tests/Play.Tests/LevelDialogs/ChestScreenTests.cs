using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.LevelDialogs;

public sealed class ChestScreenTests
{
    [Theory]
    [InlineData("Magnet,GoldCoins", "1,14", "Stopwatch", "Stopwatch", "Magnet 1, Gold 32, Stopwatch 2")]
    [InlineData("BoxAdder,GoldCoins", "1,14", "BoxAdder", "BoxAdder", "BoxAdder 3, Gold 32")]
    [InlineData("Magnet,Agitator,GoldCoins", "2,1,5", "Magnet", "Agitator", "Magnet 3, Agitator 2, Gold 23")]
    public void A_chest_hands_out_what_its_slots_show(string items, string values, string firstBonus, string secondBonus, string expected)
    {
        using var game = Playthrough.AtHome(5);
        List<Distribution> grants = [];
        using var gold = AsyncBroker.Default.Subscribe<AddPointsAsync>(message => Note(message.Distribution));
        using var props = AsyncBroker.Default.Subscribe<AddPropsAsync>(message => Note(message.Distribution));
        Router.Current.AddRoute(new("/Chest/:ChestName", "Views/RewardPanel/:ChestName"));
        Router.Current.Push(("/Chest/LevelChest", Router.CreateQuery(
            ("RewardItem", items), ("RewardValue", values), ("FirstBonusItem", $"GoldCoins,{firstBonus}"), ("FirstBonusValue", "9,1"),
            ("SecondBonusItem", $"GoldCoins,{secondBonus}"), ("SecondBonusValue", "9,1"))));

        foreach (var tap in (string[])["Tap to open", "2 left", "Continue", "1 left", "Continue"])
            game.Tap(tap);
        game.Run(2);
        string[] shown = [.. game.Texts.SkipWhile(text => text != "Level Chest").Where(text => text.StartsWith('+'))];
        game.Tap("Claim");
        Assert.Equal(expected, string.Join(", ", grants.Select(grant => $"{grant.Name} {grant.Count}")));
        Assert.Equal(grants.Select(grant => $"+{grant.Count}"), shown);

        Task Note(Distribution grant)
        {
            grants.Add(grant);
            return Task.CompletedTask;
        }
    }

    [Theory]
    [InlineData(
        "LevelChestEnd=5&LevelChestFrom=4&LevelChestTo=5&StarChestEnd=1000&StarChestFrom=300&StarChestTo=2100",
        "0/5 100/1000",
        "/Home")]
    [InlineData(
        "LevelChestEnd=5&LevelChestFrom=2&LevelChestTo=3&StarChestEnd=1000&StarChestFrom=400&StarChestTo=450",
        "3/5 450/1000",
        "/LevelClear/SelectBoosters")]
    [InlineData("PackChestStart=0&PackChestEnd=0&PackChestTo=3&StarChestEnd=1000&StarChestTo=20", "20/1000", "/Home")]
    public void Level_clear_fills_its_bars_and_leads_home_for_a_new_chest(string chests, string bars, string nextRoute)
    {
        using var game = Playthrough.InLevel(5);
        Router.Current.Push($"/LevelClear?Level=5&NextLevel=6&LevelChestStart=0&StarChestStart=0&{chests}");
        game.RunUntil(() => game.CanTap("Next"));
        Assert.Equal(bars, string.Join(' ', game.Texts.Where(text => text.Contains('/'))));
        game.Tap("Next");
        game.RunUntilRoute(nextRoute);
    }

    [Fact]
    public void An_opened_pack_shows_its_items_until_the_player_goes_on()
    {
        using var game = Playthrough.InLevel(5);
        Router.Current.Push("/PackUnlock?Level=5&NextLevel=6&LevelChestEnd=5&StarChestEnd=1000");
        game.Tap("Tap to open");
        game.RunUntil(() => game.CanTap("OK"));
        Assert.Equal(8, ItemsOnShow());
        game.Tap("OK");
        game.RunUntilRoute("/NewPack/SelectBoosters");
        game.Run(1);
        Assert.Equal(0, ItemsOnShow());

        static int ItemsOnShow() =>
            Scenes.All<MeshRenderer>().Count(model => model is { IsActiveAndEnabled: true, Node.Layer: Layer.NewPack });
    }
}
