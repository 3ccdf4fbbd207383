namespace Vantrel.Framework.Purchasing.Products;

public enum RestoreProcessResult { Complete, Pending, Failed }

/// <summary>The purchases that the store still holds. Whoever gets them must answer them, also when there are none.</summary>
public interface IRestoreProcessor
{
    /// <summary>An entry that only says why nothing was restored comes without a product.</summary>
    void ProcessEachPurchase(Func<IProduct?, RestorePurchasesResult, RestoreProcessResult> answer);
}

internal interface IRestoreReceiver
{
    void ReceiveProcessingResult(RestoreProcessResult result, IProduct? product);
    void FinishProcess();
}

internal sealed class RestoreProcessor(IReadOnlyList<(IProduct? Product, RestorePurchasesResult Result)> entries, IRestoreReceiver receiver) : IRestoreProcessor
{
    private bool _isProcessed;

    public void ProcessEachPurchase(Func<IProduct?, RestorePurchasesResult, RestoreProcessResult> answer)
    {
        if (_isProcessed || entries is [{ Result: RestorePurchasesResult.ExistingPurchaseRestoring }])
            return;
        _isProcessed = true;
        foreach (var (product, result) in entries)
            receiver.ReceiveProcessingResult(answer(product, result), product);
        receiver.FinishProcess();
    }
}
