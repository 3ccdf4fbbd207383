using Vantrel.Framework.Purchasing.Products;
using Vantrel.Game.Core.Records;
using Vantrel.Game.Lives;
using Vantrel.Game.Session;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop;

/// <summary>
/// Hands over what was paid for exactly once. The game may end between saving the goods and telling the store, which then
/// offers the purchase again; so its receipt is saved in the same write as its goods. Unlimited lives lie in another file
/// than the rest, and either write may fail alone, so each of the two keeps receipts of its own.
/// </summary>
internal static class PaidGoods
{
    private static Store Store => Director.Instance.Store;

    /// <summary>Those goods of the bundle that the product's latest purchase has not brought yet.</summary>
    public static Goods[] Owed(Bundle bundle, IProduct product) =>
        [.. bundle.Products.Where(goods => !ReceiptsFor(goods).Contains(product.TransactionID))];

    /// <summary>Grants what is owed for the product's latest purchase.</summary>
    public static bool Grant(Bundle bundle, IProduct? product)
    {
        if (product is not { TransactionID: { } token })
            return TryDistribute(bundle);

        var owed = Owed(bundle, product);
        var receipts = owed.Select(ReceiptsFor).Distinct().ToList();
        receipts.ForEach(file => file.Add(product.Id, token));
        if (TryDistribute(bundle with { Products = owed }))
            return true;

        receipts.ForEach(file => file.Remove(product.Id));
        Store.CommitPlayer();
        return false;
    }

    /// <summary>An exception counts as a failure, or it would leave a receipt for goods that never came.</summary>
    private static bool TryDistribute(Bundle bundle)
    {
        var isGranted = false;
        Log.Guard(() => isGranted = PurchaseClient.Distribute(bundle));
        return isGranted;
    }

    private static Receipts ReceiptsFor(Goods goods) =>
        IsLives(goods) ? PowerManager.Instance.Receipts ??= new() : Store.Player.Receipts ??= new();

    private static bool IsLives(Goods goods) => goods.Things == Things.UnlimitedPower;

    /// <summary>
    /// Saves the granted goods, and answers whether they are on the disk. Until they are, the purchase must not be confirmed to the
    /// store, or quitting the game would lose them.
    /// </summary>
    public static bool TrySave(Bundle bundle) =>
        Store.TryCommitPlayer() && (!bundle.Products.Any(IsLives) || PowerManager.Instance.Storage.Flush());

    /// <summary>Whether a refused save of granted goods is still to be made up for.</summary>
    public static bool AreOverdue() => SavedFile.At(Files.PathOf(Store.PlayerKey)).IsOverdue || !PowerManager.Instance.Storage.Flush();
}
