using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Game.Shop;

/// <summary>
/// Sees to it that granted purchases are confirmed, since the store sells no second one of a product before. A disk that refuses for a
/// moment would otherwise hold that up until the next start. Goods that could not be granted wait for that start: some of them may have
/// arrived, and would arrive again at every attempt.
/// </summary>
internal static class Confirmations
{
    private const double FirstPause = 5;
    private const double LongestPause = 60;

    private static readonly HostLocal<HashSet<IProduct>> _awaited = new(() => []);

    public static void Await(IProduct product)
    {
        if (_awaited.Value.Add(product))
            RestoreUntilConfirmed(product).Detach();
    }

    private static async Task RestoreUntilConfirmed(IProduct product)
    {
        for (var pause = FirstPause; !product.IsAcknowledged; pause = Math.Min(pause * 2, LongestPause))
        {
            await Wait.RealSeconds(pause);
            await Wait.While(PaidGoods.AreOverdue);
            if (!product.IsAcknowledged)
                await PurchaseClient.Restore();
        }
        _awaited.Value.Remove(product);
    }
}
