/*
 * Hands product details to the processor on the calling thread, while the awaited result tells
 * only whether the query succeeded.
 */
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

internal sealed class QuerySkuDetailCallback(IQuerySkuDetailProcessor processor) : BillingCallback<QueryResult>, IQuerySkuDetailCallback
{
    public void OnLoadData(SkuDetails details) => processor.OnLoadData(details);

    public void OnSucceed() => Answer(processor.OnSucceed, QueryResult.Success);

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, QueryResult.Failure);
}
