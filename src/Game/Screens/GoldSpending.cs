using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.State;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Shop.Markets;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Screens;

/// <summary>What the dialogs that ask for gold have in common.</summary>
internal static class GoldSpending
{
    private static Points Gold => ReactStore.Store.Instance.Player.Gold;

    /// <summary>Lowers the gold on screen by an amount that a command has already taken from the profile, and reports it.</summary>
    public static void Show(int amount, SceneForGetPropsAndGold scene, string which)
    {
        Gold.Consume(amount);
        SendCoinUseEvent(amount, scene);
        Tracker.SendEvent("coin_cost", Tracker.CurrentLevelId, ("which", which), ("num", amount));
    }

    public static void SendCoinUseEvent(int amount, SceneForGetPropsAndGold scene)
    {
        Exp16DataTool.Instance.AddCycleCoinUse(amount);
        Tracker.SendEvent(
            "coin_use", Tracker.CurrentLevelId, ("scene", scene.ToString()), ("amount", amount), ("current", Gold.Count.Value));
    }

    /// <summary>Opens the store above a dialog whose price the player cannot pay, and sends an event named like the scene.</summary>
    public static void GoStore(IRouter router, string scene, BundleList list, string? bundleId = null)
    {
        var level = ReactStore.Store.Instance.Player.MainLevel.Value;
        Exp16DataTool.Instance.RecordCoinNotEnough(level);
        Tracker.SendEvent(scene, ("level_id", level));
        router.Push(StoreController.Location(list, scene, bundleId));
    }

    /// <summary>
    /// Puts the first bundle that the list offers now on the card. The card is removed if the store is unreachable
    /// or the player's experiment group gets no such offers.
    /// </summary>
    public static void OfferFirstOf(this BasicBundleController card, BundleList list)
    {
        var isOffered = !LocalGroupUtils.IsExp10GroupBC() && PurchaseClient.FetchedSuccess;
        card.ShowOrRemove(isOffered ? BundleFilters.LoadBundles(list.BundleOrder).FirstOrDefault() : null);
    }

    /// <summary>Shows the bundle on a dialog's card, or removes the card if there is no bundle.</summary>
    public static void ShowOrRemove(this BasicBundleController card, Bundle? bundle)
    {
        if (bundle is null)
        {
            card.Node.Destroy();
            return;
        }

        card.Node.SetActive(true);
        card.BindBundle(bundle);
    }
}
