/*
 * Shows the shop's views once the catalogue and its prices are loaded, since bundles are looked up
 * in it. Addresses under "Views/" are pushed on a router of their own, with a bundle or a list as
 * their data. The others get a built shop tab, which stays as it is, receives sample cards or has
 * a purchase started over it.
 */
using Vantrel.Content.Kit;
using Vantrel.Content.Shop;
using Vantrel.Framework.Purchasing.Billing;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Workbench.Pictures;

namespace Vantrel.Workbench.Previews.Menus;

/// <summary>
/// The shop's views, opened by route with a loaded catalogue. "--bundle ID" chooses what a dialog or sheet shows, "--list NAME"
/// the store's list, and "--level N" and "--gold N" the made-up player. "Samples/Cards" has one card of each kind.
/// </summary>
internal sealed class ShopPreview : Preview
{
    private const string Tab = "Samples/ShopTab";
    private const string Cards = "Samples/Cards";
    private const string StoreView = "Views/Store";
    private const string DebugSheet = "Purchase/DebugStorePanel";

    /// <summary>
    /// The bundle that suits each dialog. The keys are also spread into Addresses, so an entry here
    /// adds a dialog.
    /// </summary>
    private static readonly Dictionary<string, string> _usualBundles = new()
    {
        ["Views/BundleSuccessDialog"] = "46",
        ["Views/ChargingBundleDialog"] = "40",
        ["Views/ComposeBundleDialog"] = "51",
        ["Views/RecallBundleDialog"] = "44",
    };

    protected override IEnumerable<string> Addresses =>
    [
        Tab, Cards, StoreView, "Views/MarketPage", "Views/RemoveAdBundleDialog", "Views/ChargeConfirm", StandInSheet.Address, DebugSheet,
        .. _usualBundles.Keys,
    ];

    public override void Open(Studio studio)
    {
        // Has to come before OpenShop, which starts the game.
        if (studio.Address == DebugSheet)
            Devices.Install<IPlatform>(new HeadlessPlatform { AppId = Machine.InternalAppId });
        OpenShop(studio);
        var canvas = studio.AddCanvas();
        // "--bundle" goes first, then the dialog's usual bundle, then "47". The ID has to be in
        // the loaded catalogue.
        var bundleId = studio.Options.Text("bundle") ?? _usualBundles.GetValueOrDefault(studio.Address, "47");
        var bundle = BundleManager.Default.GetBundle(bundleId)!;
        bundle.StartBundleTimeNeeded();
        // "/Shown" leads to whichever view was asked for, and the success dialog keeps its own
        // path, so that a push to it also finds a view.
        RouteRecord[] routes = [new("/Shown", studio.Address), new(BundleSuccessController.Path, "Views/BundleSuccessDialog")];
        Router.Current = new OGUIRouter(canvas.Require<Canvas>(), routes);
        // The store takes a whole list as its data, the other views a single bundle.
        if (studio.Address.StartsWith("Views/"))
            Router.Current.Push(new RouteLocation("/Shown", studio.Address == StoreView ? ListOf(studio) : new BundleResult(bundle)));
        else
            ShowOnTab(studio, MarketTab.Build(new Node("Shop", canvas).AsScreen()), bundle);
    }

    /// <summary>Loads the catalogue and its prices, for a player who has had the offer to remove ads.</summary>
    private static void OpenShop(Studio studio)
    {
        studio.StartGame();
        studio.AddGround();
        AdvertiserRemover.StartCountdown();
        ReactStore.Store.Instance.Player.SetMainLevel(studio.Options.Level(30));
        ReactStore.Store.Instance.Player.Gold.Set(studio.Options.Whole("gold", 1250));
        // Detached, so that the host can be stepped until the products are fetched.
        new PurchaseTask().Execute(new Progress<float>()).Detach();
        studio.Host.StepUntil(() => PurchaseClient.FetchedSuccess);
    }

    private static BundleList ListOf(Studio studio) =>
        Assets.Require<BundleList>(ShopAssets.ListFolder + (studio.Options.Text("list") ?? "Props"));

    private static void ShowOnTab(Studio studio, MarketController tab, Bundle bundle)
    {
        // The chosen bundle's card comes first, followed by five fixed ones. The plain tab needs
        // nothing more, and the sheets are reached by starting a purchase whose result is ignored.
        if (studio.Address == Cards)
            tab.ListView.SetBundles(
                [.. ((string[])[bundle.ProductId, "3", "60", "55", "8", "40"]).Select(id => BundleManager.Default.GetBundle(id)!)]);
        else if (studio.Address != Tab)
            PurchaseClient.StartPurchase(1, null, bundle, _ => { });
    }
}
