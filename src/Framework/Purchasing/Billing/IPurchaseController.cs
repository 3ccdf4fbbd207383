/*
 * Defines the billing plug-in's operations and the data it reports. Operations return nothing and
 * answer through their callback, while the two bool methods answer directly. The token in a
 * GooglePurchase is what ConsumePurchase and AcknowledgePurchase later need.
 */
namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>
/// The billing plug-in. Every operation ends with exactly one success or failure callback, on any thread, after all its data callbacks.
/// </summary>
public interface IPurchaseController
{
    void Init(string publicKey, IConnectionCallback callback);
    void QueryProductDetails(string[] inAppIds, string[] subscriptionIds, IQuerySkuDetailCallback callback);
    void PurchaseProduct(string productId, IPurchaseCallback callback);
    void ConsumePurchase(string productId, string token, IAcknowledgeCallback callback);
    void AcknowledgePurchase(string productId, string token, IAcknowledgeCallback callback);
    void QueryPurchases(string skuType, IQueryPurchaseCallback callback);
    void RestorePurchases(IRestoreCallback callback);
    bool IsSubscriptionValid(string productId);
    bool IsConnected();
}

public sealed record SkuDetails(
    string Sku, string Price, string Title, string Description, string PriceCurrencyCode, long PriceAmountMicros)
{
    public const decimal MicrosPerUnit = 1_000_000;

    /// <summary>
    /// Micros become whole currency units, so 1,990,000 gives 1.99. A negative amount counts as
    /// zero, and decimal keeps the division exact.
    /// </summary>
    public decimal PriceAmount => Math.Max(0, PriceAmountMicros) / MicrosPerUnit;
}

public sealed record GooglePurchase(string Token, string OrderId, bool IsAcknowledged = false);

public static class SkuType
{
    public const string InApp = "inapp";
    public const string Subs = "subs";
}
