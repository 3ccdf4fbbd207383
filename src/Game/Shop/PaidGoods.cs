using Vantrel.Framework.Purchasing.Products;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop;

/// <summary>
/// Hands over what was paid for exactly once. The game may end between saving the goods and telling the store, which then
/// offers the purchase again; so its receipt is saved in the same write as its goods.
/// </summary>
internal static class PaidGoods
{
    private static Store Store => Director.Instance.Store;

    public static bool WereGranted(IProduct product) => Store.Player.Receipts?.Contains(product.TransactionID) == true;

    /// <summary>Grants the bundle for the product's latest purchase.</summary>
    public static bool Grant(Bundle bundle, IProduct? product)
    {
        if (product is not { TransactionID: { } token })
            return PurchaseClient.Distribute(bundle);

        var receipts = Store.Player.Receipts ??= new();
        receipts.Add(product.Id, token);
        if (PurchaseClient.Distribute(bundle))
            return true;

        receipts.Remove(product.Id);
        Store.CommitPlayer();
        return false;
    }

    /// <summary>Until this succeeds the store must keep the purchase, or the goods would end with the run.</summary>
    public static bool TrySave() => Store.TryCommitPlayer();
}
