/*
 * Hands each purchase to the processor on the calling thread; the awaited result tells only
 * success or failure, and the SKU type is dropped.
 */
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

internal sealed class QueryPurchaseCallback(IQueryPurchaseProcessor processor) : BillingCallback<QueryResult>, IQueryPurchaseCallback
{
    public void OnDataLoad(GooglePurchase purchase) => processor.OnDataLoad(purchase);

    public void OnSucceed(string skuType) => Answer(processor.OnSucceed, QueryResult.Success);

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, QueryResult.Failure);
}
