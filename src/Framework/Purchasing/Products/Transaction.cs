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

/// <summary>Why a store has refused.</summary>
public enum ErrorCode
{
    Unknown = -1,
    None = 0,
    ServiceTimeout = 1000,
    FeatureNotSupported,
    ServiceDisconnected,
    ServiceUnavailable,
    UserCancelled = 3000,
    ConfigurationError,
    NotVerified,
    BillingUnavailable,
    ItemUnavailable,
    ItemAlreadyOwned,
    ItemNotOwned,
    UnAuthorizedForPayments,
}

public enum QueryResult { Success, Failure }

public sealed record Connection(bool IsConnected, ErrorCode ErrorCode = ErrorCode.None);

public sealed record AcknowledgeResult(bool IsAcknowledged, ErrorCode ErrorCode = ErrorCode.None);
