namespace Vantrel.Framework.Purchasing.Products;

/// <summary>How a purchase at the store has ended. <paramref name="Id"/> is the purchase token.</summary>
public readonly record struct Transaction(InitiatePurchaseResult InitiateResult, string? Id = null, string? OrderId = null);

public enum InitiatePurchaseResult
{
    NoInitialized,
    Paid,
    Cancelled,
    ProductNotFound,
    ProductUnavailable,
    ExistingPurchaseInitiating,
    SignatureInvalid,
    UnAuthorizedForPayments,
    Disconnect,
    Unknown,
}
