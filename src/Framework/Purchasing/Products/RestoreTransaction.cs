namespace Vantrel.Framework.Purchasing.Products;

/// <summary>A purchase that the store still holds. An entry without a product id only says why nothing was restored.</summary>
public readonly record struct RestoreTransaction(
    RestorePurchasesResult RestoreResult, string ProductId = "", string? Id = null, string? OrderId = null, bool IsAcknowledged = false);

public enum RestorePurchasesResult
{
    NoInitialized,
    UnAuthorizedForPayments,
    Failed,
    Success,
    EmptyResult,
    ExistingPurchaseRestoring,
    DisConnect,
}
