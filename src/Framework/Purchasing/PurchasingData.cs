using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing;

/// <summary>What the preferences remember about purchases.</summary>
public static class PurchasingData
{
    private const string Purchased = "D_Purchased_";
    private const string Subscribed = "D_Subscribed_";
    private const string PayMethod = Subscribed + "PayMethod";

    public static int GetPurchasedCount(string productId) => Prefs.Default.GetInt(Purchased + productId);

    public static void CountPurchase(IProductDefinition product)
    {
        Prefs.Default.SetInt(Purchased + product.Id, GetPurchasedCount(product.Id) + 1);
        MarkIfSubscription(product);
    }

    public static void MarkIfSubscription(IProductDefinition product)
    {
        if (product.ProductType == ProductType.Subscription)
            Prefs.Default.SetInt(Subscribed + product.Id, 1);
    }

    /// <summary>Whether the debug store's test card approves.</summary>
    public static bool GetPayMethod() => Prefs.Default.GetInt(PayMethod, 1) == 1;

    public static void SetPayMethod(int method) => Prefs.Default.SetInt(PayMethod, method);
}
