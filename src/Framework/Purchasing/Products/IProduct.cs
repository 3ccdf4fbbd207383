namespace Vantrel.Framework.Purchasing.Products;

/// <summary>A consumable is confirmed by consuming its purchase, the others by acknowledging it.</summary>
public enum ProductType { Consumable, NonConsumable, Subscription }

public interface IProductDefinition
{
    string Id { get; }
    ProductType ProductType { get; }
}

/// <summary>What the store says about a product.</summary>
public interface IProductMetadata
{
    string? LocalizedPriceString { get; }
    string? LocalizedTitle { get; }
    string? LocalizedDescription { get; }
    string? IsoCurrencyCode { get; }
    decimal LocalizedPrice { get; }
}

/// <summary>Something that is sold for money, with its latest purchase.</summary>
public interface IProduct : IProductDefinition, IProductMetadata
{
    /// <summary>The store's token for the latest purchase.</summary>
    string? TransactionID { get; }
    string? OrderId { get; }
}
