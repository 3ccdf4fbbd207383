using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Game.Core;
using Vantrel.Game.Core.State;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Markets;
using Vantrel.Play.Tests.Home;
using Vantrel.Playtest;

namespace Vantrel.Play.Tests.Shop;

/// <summary>Steps that the plays in the shop share.</summary>
internal static class ShopVisit
{
    public static ShopListView TabList => Scenes.First<MarketController>()!.ListView;

    /// <summary>The product ids of a list's cards, from the top.</summary>
    public static string[] Ids(this ShopListView list) =>
        [.. list.Node.AllBelow<BasicBundleController>().Select(card => card.Bundle!.ProductId)];

    public static Node CardOf(this ShopListView list, string id) =>
        list.Node.AllBelow<BasicBundleController>().Single(card => card.Bundle!.ProductId == id).Node;

    /// <summary>The cards in the list's window, from the top, and the height at which each stands on the screen.</summary>
    public static (string Id, double Top)[] PlacesInSight(this ShopListView list)
    {
        var window = list.ScrollView.Rect.OnScreen();
        return
        [
            .. from id in list.Ids()
               let card = list.CardOf(id).Rect().OnScreen()
               where card.Max.Y > window.Min.Y && card.Min.Y < window.Max.Y
               select (id, Math.Round(card.Max.Y, 1)),
        ];
    }

    public static string[] Texts(this Node node) =>
        [.. node.AllBelow<Text>().Where(text => text.IsActiveAndEnabled).Select(text => text.Value)];

    /// <summary>The shop's tab, by default at the first level that is offered every pack.</summary>
    public static Playthrough Begin(int level = UnlockLevels.Stopwatch, PlaytestOptions? options = null) =>
        HomeVisit.Begin(level, options ?? new()).OpenTab();

    /// <summary>Puts a new player into the last group of the experiment on stepped prices.</summary>
    public static void ForceGroupC()
    {
        var settings = Assets.Text("ExperimentSettings")!
            .Replace("exp_10\", \"weights\": [100, 0, 0]", "exp_10\", \"weights\": [0, 0, 100]");
        Assets.Register("ExperimentSettings", () => settings);
    }

    extension(Playthrough game)
    {
        public int Gold => game.Player.QueryItemCount(ItemNames.GoldCoins);

        public ShopListView OpenList => game.View!.Node.GetBelow<ShopListView>()!;

        /// <summary>The ids of the purchases that the stand-in store still holds.</summary>
        public string[] Held =>
        [
            .. JsonTree.Parse(File.ReadAllText(game.PathOf(StandInStore.FileName)))["purchases"].Items
                .Select(purchase => purchase["productId"].Text!),
        ];

        public Playthrough OpenTab()
        {
            game.Tap("Shop");
            game.Run(1);
            return game;
        }

        public void RevisitTab()
        {
            game.Tap("Home");
            game.OpenTab();
        }

        /// <summary>Starts the game again, and gives the home screen time to open an offer.</summary>
        public void Relaunch(TimeSpan away = default, Action? whileClosed = null)
        {
            game.Restart(away, whileClosed);
            game.RunUntilScene("Home");
            game.Run(2);
        }

        public void TapButtonOf(Node card)
        {
            game.TapAt(card.GetBelow<Button>()!.Rect.OnScreen().Center);
            game.Run(0.1);
        }

        /// <summary>Agrees on the stand-in store's sheet and collects the goods.</summary>
        public void Pay()
        {
            game.Tap("StandInSheet/Buy");
            game.Collect();
        }

        public void Collect()
        {
            game.Tap("Collect");
            game.Run(1.2);
        }
    }
}
