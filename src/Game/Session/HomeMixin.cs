/*
 * Passes each call on to the shared PlayerMixin and so uses its cached items and count streams,
 * keeping no state of its own.
 */
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Model.Inventory;

namespace Vantrel.Game.Session;

/// <summary>The part of the player's inventory that the home scene uses.</summary>
public sealed class HomeMixin(PlayerMixin playerMixin)
{
    public EmptyProps CreateEmptyProps(string name) => playerMixin.CreateEmptyProps(name);

    public IDisposable SubscribeOnPropsNotEnough(IProps props, IRouter router) => playerMixin.SubscribeOnPropsNotEnough(props, router);

    public GoldPurchase? CreateGoldPurchase(string name, int count, int price) => playerMixin.CreateGoldPurchase(name, count, price);

    /// <summary>
    /// The completed purchase is saved through Store.Commit, which writes the usage record along
    /// with the profile.
    /// </summary>
    public IDisposable SubscribeOnGoldPurchaseComplete(GoldPurchase goldPurchase) =>
        playerMixin.SubscribeOnGoldPurchaseComplete(goldPurchase);
}
