namespace Vantrel.Framework.Purchasing.Products;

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
