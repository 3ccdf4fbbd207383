namespace Vantrel.Framework.Purchasing.Products;

/// <summary>A consumable is confirmed by consuming its purchase, the others by acknowledging it.</summary>
public enum ProductType { Consumable, NonConsumable, Subscription }

/// <summary>Something that is sold for money, with its latest purchase.</summary>
public interface IProduct : IProductDefinition, IProductMetadata
{
    /// <summary>The store's token for the latest purchase.</summary>
    string? TransactionID { get; }
    string? OrderId { get; }

    /// <summary>Whether the latest purchase has been confirmed to the store. A confirmed consumable is never restored.</summary>
    bool IsAcknowledged { get; }
}
