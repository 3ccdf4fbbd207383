/*
 * Defines refusal reasons and the result types that carry them.
 */
namespace Vantrel.Framework.Purchasing.Products;

/// <summary>Why a store has refused.</summary>
public enum ErrorCode
{
    Unknown = -1,
    None = 0,
    /// <summary>
    /// Members without a value count on from here, so ServiceUnavailable is 1003. Inserting one
    /// shifts those after it.
    /// </summary>
    ServiceTimeout = 1000,
    FeatureNotSupported,
    ServiceDisconnected,
    ServiceUnavailable,
    /// <summary>
    /// Counts on likewise, up to 3007.
    /// </summary>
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
