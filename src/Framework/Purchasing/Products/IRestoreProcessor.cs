namespace Vantrel.Framework.Purchasing.Products;

/// <summary>The purchases that the store still holds. Whoever gets them must answer them, also when there are none.</summary>
public interface IRestoreProcessor
{
    /// <summary>An entry that only says why nothing was restored comes without a product.</summary>
    void ProcessEachPurchase(Func<IProduct?, RestorePurchasesResult, RestoreProcessResult> answer);
}
