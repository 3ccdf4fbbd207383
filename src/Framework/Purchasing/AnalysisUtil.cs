/*
 * Reports purchasing events under the store's name, passes successful purchases on to attribution
 * and keeps a list of revenues in a record file. Events go through Send, which moves them to the
 * main thread, while attribution is called directly on the caller's thread. Adding and deleting
 * revenues only changes the list; CommitRevenue has to follow to save it.
 */
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing.Products;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Purchasing;

/// <summary>The module's analytics events, its report to attribution, and the revenues that still wait for a rate.</summary>
internal sealed class AnalysisUtil(string storeName, string eventToken)
{
    /// <summary>
    /// Either service may be absent, in which case its reports are skipped without an error.
    /// </summary>
    private readonly IAnalysis? _analysis = D.Resolve<IAnalysis>();
    private readonly IAttribution? _attribution = D.Resolve<IAttribution>();
    private readonly RecordFile<Revenues> _revenues = new("Storage_D_Purchasing_Revenues");

    public void SendInitialized() => Send("iap_initialized");

    public void SendInitializeFailed(ErrorCode code) => Send("iap_initialize_failed", ("error_code", (int)code));

    public void SendPurchaseFailed(string scene, string productId, ErrorCode code) =>
        Send("iap_purchase_failed", ("scene", scene), ("product_id", productId), ("error_code", (int)code));

    public void SendPurchaseSuccess(string scene, IProduct product)
    {
        var price = (double)product.LocalizedPrice;
        var currency = product.IsoCurrencyCode;
        Send(
            "iap_purchase_success",
            ("scene", scene), ("product_id", product.Id), ("order_id", product.OrderId), ("price", price), ("currency", currency));
        // A missing transaction ID or currency becomes an empty text here, while the event above
        // passes the currency on as null.
        _attribution?.TrackTransaction(product.TransactionID ?? "", eventToken, price, currency ?? "");
    }

    private void Send(string name, params EventParameter[] parameters) =>
        MainThread.Run(() => _analysis?.SendEvent(name, [("store", storeName), .. parameters]));

    public IReadOnlyList<Revenue> QueryRevenue() => _revenues.Data.RevenueList;

    public void AddRevenue(string currency, decimal amount) => _revenues.Data.RevenueList.Add(new Revenue(currency, (double)amount));

    /// <summary>
    /// Empties the whole list, including anything added since the last QueryRevenue, which hands
    /// out this same list and not a copy.
    /// </summary>
    public void DeleteRevenue() => _revenues.Data.RevenueList.Clear();

    public void CommitRevenue() => _revenues.Save();

    private sealed class Revenues
    {
        [Stored("revenueList")] public List<Revenue> RevenueList { get; } = [];
    }
}

internal sealed record Revenue([property: Stored("isoCurrencyCode")] string? IsoCurrencyCode, [property: Stored("value")] double Value);
