namespace Vantrel.Framework.Purchasing.Products;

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
