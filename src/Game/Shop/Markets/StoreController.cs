/*
 * The opener builds the route with Location, which carries the list as the route's object and the
 * scene and featured bundle as its parameters. UpdateList reads all three back from the route on
 * entry and after each bundle change, so the view keeps no copy of them.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Markets;

/// <summary>The small shop that a screen opens when gold is short, with that screen's own list of offers.</summary>
public sealed class StoreController : PanelView
{
    public const string Path = "/Store";

    private const string SceneKey = "scene";
    private const string BundleKey = "bundleId";
    private const float RebuildDelay = 0.2f;

    public required ShopListView ListView { get; init; }

    /// <summary>The route that opens this shop with a list. A featured bundle takes the place of the others in its slot.</summary>
    public static RouteLocation Location(BundleList list, string scene, string? featuredBundleId = null) =>
        new(Path, list) { Params = { [SceneKey] = scene, [BundleKey] = featuredBundleId } };

    /// <summary>
    /// Each message schedules a rebuild of its own, a moment later instead of at once.
    /// </summary>
    protected override void OnCreate() =>
        Broker.Default.Subscribe<BundleChangeMessage>(_ => this.After(RebuildDelay, UpdateList)).AddTo(this);

    protected override void OnEnterQuery() => UpdateList();

    public void UpdateList()
    {
        var list = Route.ObjectParameter as BundleList ?? throw new InvalidCastException($"{Path} needs a bundle list as its parameter.");
        ListView.SetScene(Route.Params[SceneKey]);
        ListView.SetBundles(LoadBundles(list, Route.Params[BundleKey]));
    }

    private static Bundle[] LoadBundles(BundleList list, string? targetBundleId)
    {
        var featured = list.BundleOrder.FirstOrDefault(entry => entry.BundleId == targetBundleId);
        // If B is featured and the list holds A in slot 1, B and C in slot 2 and D in slot 3, then
        // A, B and D remain. Without a featured entry, or with one whose order is 0 or less,
        // nothing is dropped.
        var entries = list.BundleOrder.Where(entry => featured is not { Order: > 0 } || entry.Order != featured.Order || entry == featured);
        return BundleFilters.LoadBundles(entries);
    }

    [Audio("Boo")]
    public void Close() => Aspect.Run(this, () => LeaveBy(Router.Back));

    [Audio("Boo")]
    public void GoShopDialog() => Aspect.Run(this, () => LeaveBy(() => Router.Replace(MarketPageController.Path)));

    /// <summary>
    /// Both ways out pass here, so neither works while an ad is loading, and input is off before
    /// navigation starts.
    /// </summary>
    private void LeaveBy(Action navigate)
    {
        if (BundleManager.AdLoading)
            return;
        DisableInteract();
        navigate();
    }
}
