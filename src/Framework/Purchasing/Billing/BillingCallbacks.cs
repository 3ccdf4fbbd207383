using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing;

/// <summary>
/// The billing plug-in answers each of its operations through a callback. Here each one stands with the class that turns it into a task
/// and, but for the restoring, with the processor through which the service hears of the answer. What they all share is the failure: its
/// code is meant to be an <see cref="Products.ErrorCode"/>, but may be any number.
/// </summary>
public interface IBillingCallback
{
    void OnFailed(int code, string message);
}

/// <summary>Hears of an answer before whoever awaits it. Every step may be left out.</summary>
internal interface IBillingProcessor
{
    void OnSucceed() { }
    void OnFailed() { }
}

/// <summary>Turns the plug-in's answer into a task that completes once, on the main thread.</summary>
internal abstract class BillingCallback<T>
{
    private readonly Completion<T> _answer = new();

    public Task<T> Ask(Action call)
    {
        call();
        return _answer.Wait();
    }

    /// <summary>Runs the service's own handling on the main thread, and only then gives the result to whoever awaits it.</summary>
    protected void Answer(Action process, T result) => MainThread.Run(() =>
    {
        process();
        _answer.TrySet(result);
    });

    protected static ErrorCode Known(int code) => Enum.IsDefined((ErrorCode)code) ? (ErrorCode)code : ErrorCode.Unknown;
}

public interface IConnectionCallback : IBillingCallback
{
    void OnSucceed();
    void OnDisconnected();
}

internal interface IConnectionProcessor : IBillingProcessor
{
    void OnDisconnected() { }
}

internal sealed class ConnectionCallback(IConnectionProcessor processor) : BillingCallback<Connection>, IConnectionCallback
{
    public void OnSucceed() => Answer(processor.OnSucceed, new(true));

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, new(false, Known(code)));

    public void OnDisconnected() => processor.OnDisconnected();
}

public interface IQuerySkuDetailCallback : IBillingCallback
{
    void OnLoadData(SkuDetails details);
    void OnSucceed();
}

internal interface IQuerySkuDetailProcessor : IBillingProcessor
{
    void OnLoadData(SkuDetails details);
}

internal sealed class QuerySkuDetailCallback(IQuerySkuDetailProcessor processor) : BillingCallback<QueryResult>, IQuerySkuDetailCallback
{
    public void OnLoadData(SkuDetails details) => processor.OnLoadData(details);

    public void OnSucceed() => Answer(processor.OnSucceed, QueryResult.Success);

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, QueryResult.Failure);
}

public interface IPurchaseCallback : IBillingCallback
{
    void OnSucceed(string token, string orderId);
    void OnCanceled();
}

internal interface IPaymentProcessor : IBillingProcessor
{
    void OnCanceled() { }
}

internal sealed class PurchaseCallback(IPaymentProcessor processor) : BillingCallback<Transaction>, IPurchaseCallback
{
    public void OnSucceed(string token, string orderId) => Answer(processor.OnSucceed, new(InitiatePurchaseResult.Paid, token, orderId));

    public void OnCanceled() => Answer(processor.OnCanceled, new(InitiatePurchaseResult.Cancelled));

    public void OnFailed(int code, string message)
    {
        var result = Known(code) == ErrorCode.ConfigurationError ? InitiatePurchaseResult.SignatureInvalid : InitiatePurchaseResult.Unknown;
        Answer(processor.OnFailed, new(result));
    }
}

public interface IAcknowledgeCallback : IBillingCallback
{
    void OnSucceed();
}

internal interface IAcknowledgeProcessor : IBillingProcessor;

internal sealed class AcknowledgeCallback(IAcknowledgeProcessor processor) : BillingCallback<AcknowledgeResult>, IAcknowledgeCallback
{
    public void OnSucceed() => Answer(processor.OnSucceed, new(true));

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, new(false, Known(code)));
}

public interface IQueryPurchaseCallback : IBillingCallback
{
    void OnDataLoad(GooglePurchase purchase);
    void OnSucceed(string skuType);
}

internal interface IQueryPurchaseProcessor : IBillingProcessor
{
    void OnDataLoad(GooglePurchase purchase) { }
}

internal sealed class QueryPurchaseCallback(IQueryPurchaseProcessor processor) : BillingCallback<QueryResult>, IQueryPurchaseCallback
{
    public void OnDataLoad(GooglePurchase purchase) => processor.OnDataLoad(purchase);

    public void OnSucceed(string skuType) => Answer(processor.OnSucceed, QueryResult.Success);

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, QueryResult.Failure);
}

public interface IRestoreCallback : IBillingCallback
{
    void OnLoadData(string[] productIds, GooglePurchase purchase);
    void OnSuccess();
}

internal sealed class RestorePurchaseCallback(Kernel.ILogger logger) : BillingCallback<RestoreTransaction[]>, IRestoreCallback
{
    private readonly List<RestoreTransaction> _owned = [];

    public void OnLoadData(string[] productIds, GooglePurchase purchase) => _owned.AddRange(productIds.Select(id =>
        new RestoreTransaction(RestorePurchasesResult.Success, id, purchase.Token, purchase.OrderId, purchase.IsAcknowledged)));

    public void OnSuccess() => Answer(
        () => logger.Debug($"Restored : {_owned.Count}"),
        _owned.Count > 0 ? [.. _owned] : [new(RestorePurchasesResult.EmptyResult)]);

    public void OnFailed(int code, string message) =>
        Answer(() => logger.Debug($"Restore failed : {code} {message}"), [new(RestorePurchasesResult.Failed)]);
}
