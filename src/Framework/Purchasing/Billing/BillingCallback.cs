/*
 * Bridges the billing plug-in's callbacks to awaitable tasks. A caller passes Ask an action that
 * starts the operation with this object as its callback, then awaits the task. The plug-in later
 * calls a success, cancel or failure method, which translates the answer into a result and
 * completes the task through Answer. Each object holds a single completion, so every operation
 * needs a new one.
 */
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>Turns the plug-in's answer into a task that completes once, on the main thread.</summary>
internal abstract class BillingCallback<T>
{
    private readonly Completion<T> _answer = new();

    /// <summary>
    /// An exception thrown by the call itself leaves Ask at once and does not arrive through the
    /// task.
    /// </summary>
    public Task<T> Ask(Action call)
    {
        call();
        return _answer.Wait();
    }

    protected void Answer(T result) => MainThread.Run(() => _answer.TrySet(result));

    /// <summary>
    /// A number that ErrorCode does not define becomes Unknown, so results carry only named codes.
    /// </summary>
    protected static ErrorCode Known(int code) => Enum.IsDefined((ErrorCode)code) ? (ErrorCode)code : ErrorCode.Unknown;
}

internal sealed class ConnectionCallback : BillingCallback<Connection>, IConnectionCallback
{
    public void OnSucceed() => Answer(new(true));

    public void OnFailed(int code, string message) => Answer(new(false, Known(code)));
}

/// <summary>
/// Details go straight to the given action, on the thread the plug-in calls from; the task tells
/// only whether the query succeeded.
/// </summary>
internal sealed class QuerySkuDetailCallback(Action<SkuDetails> take) : BillingCallback<QueryResult>, IQuerySkuDetailCallback
{
    public void OnLoadData(SkuDetails details) => take(details);

    public void OnSucceed() => Answer(QueryResult.Success);

    public void OnFailed(int code, string message) => Answer(QueryResult.Failure);
}

internal sealed class PurchaseCallback : BillingCallback<Transaction>, IPurchaseCallback
{
    public void OnSucceed(string token, string orderId) => Answer(new(InitiatePurchaseResult.Paid, token, orderId));

    public void OnCanceled() => Answer(new(InitiatePurchaseResult.Cancelled));

    /// <summary>
    /// Only ConfigurationError is told apart, as an invalid signature; every other code, defined or
    /// not, ends as Unknown.
    /// </summary>
    public void OnFailed(int code, string message) =>
        Answer(new(Known(code) == ErrorCode.ConfigurationError ? InitiatePurchaseResult.SignatureInvalid : InitiatePurchaseResult.Unknown));
}

internal sealed class AcknowledgeCallback : BillingCallback<AcknowledgeResult>, IAcknowledgeCallback
{
    public void OnSucceed() => Answer(new(true));

    public void OnFailed(int code, string message) => Answer(new(false, Known(code)));
}

internal sealed class QueryPurchaseCallback : BillingCallback<QueryResult>, IQueryPurchaseCallback
{
    public void OnSucceed(string skuType) => Answer(QueryResult.Success);

    public void OnFailed(int code, string message) => Answer(QueryResult.Failure);
}

internal sealed class RestorePurchaseCallback : BillingCallback<RestoreTransaction[]>, IRestoreCallback
{
    private readonly List<RestoreTransaction> _owned = [];

    /// <summary>
    /// One purchase may cover several products: two IDs give two entries with the same token and
    /// order ID.
    /// </summary>
    public void OnLoadData(string[] productIds, GooglePurchase purchase) =>
        _owned.AddRange(productIds.Select(id => new RestoreTransaction(RestorePurchasesResult.Success, id, purchase.Token, purchase.OrderId)));

    /// <summary>
    /// The result is never an empty array: with nothing owned it holds one EmptyResult entry, so
    /// readers must check the entry's result and not the length.
    /// </summary>
    public void OnSuccess() => Answer(_owned.Count > 0 ? [.. _owned] : [new(RestorePurchasesResult.EmptyResult)]);

    public void OnFailed(int code, string message) => Answer([new(RestorePurchasesResult.Failed)]);
}
