using Vantrel.Game.Core.Routing;
using Vantrel.Game.Shop.Markets;

namespace Vantrel.Game.Shop;

/// <summary>Where any purchase may lead. A scene in which something can be bought has all of these routes.</summary>
public static class ShopRoutes
{
    public static IReadOnlyList<RouteRecord> All =>
        [StoreController.Path, MarketPageController.Path, new(BundleSuccessController.Path, "Views/BundleSuccessDialog")];
}
