/*
 * Opens one in-level view without playing a level: a made-up store player and a made-up query
 * stand for what a game would supply. The shop, background, player and extra scene are prepared
 * first, then a router on a canvas of its own gets the view's path. The message that a game has
 * started is published last, one short step after the push.
 */
using System.Collections.Specialized;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Logic;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Markets;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Levels;

/// <summary>
/// The screens of a level, opened by a router of their own. "--gold N", "--hat N", "--level N", "--props N" and "--stars N"
/// change the made-up player, and "--no-shop" leaves the bundle cards out.
/// </summary>
internal sealed class LevelViewPreview : Preview
{
    private static readonly RouteRecord[] _routes =
    [
        "/MainGame", "/GuideGameB", "/Pause", "/QuitConfirm", "/RestartConfirm", "/PropsNotEnough/:Props",
        "/GameOver", "/GameOver/:GameOverForm",
        "/GameFail", "/GameVictory", "/GameVictory/Lock", "/RewardPanel/:ChestName", "/LevelClear", "/PackUnlock", "/NewPack",
    ];

    /// <summary>
    /// Only the first segment of a route counts: "/PropsNotEnough/:Props" splits into "",
    /// "PropsNotEnough" and ":Props", and index 1 is compared with the view's name. So
    /// "Views/GameVictory/Lock" matches by "GameVictory", provided that the asset exists.
    /// </summary>
    protected override bool Shows(string address) =>
        address.Split('/') is ["Views", var view, ..] && Assets.Exists(address) && _routes.Any(route => route.Path.Split('/')[1] == view);

    public override void Open(Studio studio)
    {
        studio.StartGame();
        studio.Seconds = 2.2f;
        if (!studio.Options.Has("no-shop"))
            OpenShop(studio);
        Assets.Instantiate("Background", studio.AddCanvas(DrawPass.Background));
        // The guide is shown at level 1 and the other views at level 12, unless the options say
        // otherwise.
        var level = studio.Options.Level(studio.Address.EndsWith("GuideGameB") ? 1 : 12);
        MakeUpPlayer(studio.Options, level);
        if (studio.Address.EndsWith("NewPack"))
            Scenes.LoadAdditive(LevelAssets.NewPackScene);
        Router.Current = new OGUIRouter(studio.AddCanvas().Require<Canvas>(), _routes);
        // Cutting off "Views" leaves the route's path, as in "Views/Pause" to "/Pause".
        Router.Current.Push((studio.Address["Views".Length..], MakeUpQuery(level, studio.Options.Whole("stars", 36))));
        studio.Host.Step(0.02);
        new GameUI.GameStarted(level).Publish();
    }

    private static void OpenShop(Studio studio)
    {
        // The task is detached rather than awaited, and the host is stepped until the products are
        // fetched.
        new PurchaseTask().Execute(new Progress<float>()).Detach();
        studio.Host.StepUntil(() => PurchaseClient.FetchedSuccess);
        PopBundlePreference.IsPopInBooster = true;
    }

    private static void MakeUpPlayer(Arguments options, int level)
    {
        var player = ReactStore.Store.Instance.Player;
        player.SetMainLevel(level);
        player.Gold.Set(options.Whole("gold", 1250));
        player.WizardLevel = options.Whole("hat", 0);
        player.Magnifier.Set(options.Whole("props", 3));
    }

    /// <summary>
    /// One query serves all the routes, so a view finds more keys than it needs. Item and value
    /// lists run in parallel: "Magnet,GoldCoins" with "1,14" is one magnet and 14 coins. With the
    /// usual 36 stars the star chest goes from 300 to 336 of 1000.
    /// </summary>
    private static NameValueCollection MakeUpQuery(int level, int stars) => Router.CreateQuery(
        ("Level", level), ("NextLevel", level), ("Stars", stars), ("Countdown", 105), ("Price", 50), ("Count", 1),
        ("RewardItem", "Magnet,GoldCoins"), ("RewardValue", "1,14"),
        ("FirstBonusItem", "GoldCoins,Stopwatch"), ("FirstBonusValue", "9,1"),
        ("SecondBonusItem", "GoldCoins,Stopwatch"), ("SecondBonusValue", "9,1"),
        ("PackChestStart", 0), ("PackChestEnd", 10), ("PackChestFrom", 1), ("PackChestTo", 2),
        ("LevelChestStart", 0), ("LevelChestEnd", 5), ("LevelChestFrom", 3), ("LevelChestTo", 4),
        ("StarChestStart", 0), ("StarChestEnd", 1000), ("StarChestFrom", 300), ("StarChestTo", 300 + stars));
}
