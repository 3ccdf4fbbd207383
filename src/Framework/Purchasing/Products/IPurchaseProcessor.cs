namespace Vantrel.Framework.Purchasing.Products;

/// <summary>The outcome of an attempt to buy. Whoever gets it must answer it, whatever the outcome.</summary>
public interface IPurchaseProcessor
{
    InitiatePurchaseResult InitiatePurchaseResult { get; }

    void ProcessPurchase(PurchaseProcessingResult result);
}
