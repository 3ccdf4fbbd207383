/*
 * Gathers the owned products over any number of OnLoadData calls and delivers them together on
 * success; a failure leaves them out of the result.
 */
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

internal sealed class RestorePurchaseCallback(Kernel.Reporting.ILogger logger) : BillingCallback<RestoreTransaction[]>, IRestoreCallback
{
    private readonly List<RestoreTransaction> _owned = [];

    public void OnLoadData(string[] productIds, GooglePurchase purchase) => _owned.AddRange(productIds.Select(id =>
        new RestoreTransaction(RestorePurchasesResult.Success, id, purchase.Token, purchase.OrderId, purchase.IsAcknowledged)));

    /// <summary>
    /// With nothing owned the array still has one EmptyResult entry, so it is never empty.
    /// </summary>
    public void OnSuccess() => Answer(
        () => logger.Debug($"Restored : {_owned.Count}"),
        _owned.Count > 0 ? [.. _owned] : [new(RestorePurchasesResult.EmptyResult)]);

    public void OnFailed(int code, string message) =>
        Answer(() => logger.Debug($"Restore failed : {code} {message}"), [new(RestorePurchasesResult.Failed)]);
}
