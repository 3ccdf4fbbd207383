namespace Vantrel.Framework.Purchasing.Products;

internal interface IPurchaseReceiver
{
    void ReceiveProcessingResult(PurchaseProcessingResult result, IProduct? product, string scene);
}

/// <summary>The outcome of an attempt to buy. Whoever gets it must answer it, whatever the outcome.</summary>
public interface IPurchaseProcessor
{
    InitiatePurchaseResult InitiatePurchaseResult { get; }

    void ProcessPurchase(PurchaseProcessingResult result);
}

/// <summary>Only <see cref="Complete"/>, which says that the goods were handed over, confirms a purchase with the store.</summary>
public enum PurchaseProcessingResult { Complete, Pending, Failed }

internal sealed class PurchaseProcessor(InitiatePurchaseResult outcome, IProduct? product, IPurchaseReceiver receiver, string scene)
    : IPurchaseProcessor
{
    private bool _isProcessed;

    public InitiatePurchaseResult InitiatePurchaseResult => outcome;

    /// <summary>Null if the purchase was refused before the store was asked.</summary>
    public IProduct? Product => product;

    public void ProcessPurchase(PurchaseProcessingResult result)
    {
        // A purchase that was refused because another one runs must not end that other one.
        if (_isProcessed || outcome == InitiatePurchaseResult.ExistingPurchaseInitiating)
            return;
        _isProcessed = true;
        receiver.ReceiveProcessingResult(result, product, scene);
    }
}

internal interface IRestoreReceiver
{
    void ReceiveProcessingResult(RestoreProcessResult result, IProduct? product);
    void FinishProcess();
}

/// <summary>The purchases that the store still holds. Whoever gets them must answer them, also when there are none.</summary>
public interface IRestoreProcessor
{
    /// <summary>An entry that only says why nothing was restored comes without a product.</summary>
    void ProcessEachPurchase(Func<IProduct?, RestorePurchasesResult, RestoreProcessResult> answer);
}

public enum RestoreProcessResult { Complete, Pending, Failed }

internal sealed class RestoreProcessor(
    IReadOnlyList<(IProduct? Product, RestorePurchasesResult Result)> entries,
    IRestoreReceiver receiver) : IRestoreProcessor
{
    private bool _isProcessed;

    public void ProcessEachPurchase(Func<IProduct?, RestorePurchasesResult, RestoreProcessResult> answer)
    {
        if (_isProcessed || entries is [{ Result: RestorePurchasesResult.ExistingPurchaseRestoring }])
            return;
        _isProcessed = true;
        foreach (var (product, result) in entries)
            Log.Guard(() => receiver.ReceiveProcessingResult(answer(product, result), product));
        receiver.FinishProcess();
    }
}
