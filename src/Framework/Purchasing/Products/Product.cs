namespace Vantrel.Framework.Purchasing.Products;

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

public sealed record ProductDefinition(string Id, ProductType ProductType) : IProductDefinition;

public sealed record ProductMetadata(
    string LocalizedPriceString,
    string LocalizedTitle,
    string LocalizedDescription,
    string IsoCurrencyCode,
    decimal LocalizedPrice) : IProductMetadata;

/// <summary>An entry of the module's product table. It has no metadata until the store has sent some.</summary>
public sealed class Product(IProductDefinition productDefinition) : IProduct
{
    public IProductMetadata? ProductMetadata { get; set; }
    public string? TransactionID { get; private set; }
    public string? OrderId { get; private set; }
    public bool IsAcknowledged { get; internal set; }
    public string Id => productDefinition.Id;
    public ProductType ProductType => productDefinition.ProductType;
    public string? LocalizedPriceString => ProductMetadata?.LocalizedPriceString;
    public string? LocalizedTitle => ProductMetadata?.LocalizedTitle;
    public string? LocalizedDescription => ProductMetadata?.LocalizedDescription;
    public string? IsoCurrencyCode => ProductMetadata?.IsoCurrencyCode;
    public decimal LocalizedPrice => ProductMetadata?.LocalizedPrice ?? 0;

    /// <summary>An empty value leaves the earlier one in place.</summary>
    internal void Remember(string? token, string? orderId)
    {
        TransactionID = string.IsNullOrEmpty(token) ? TransactionID : token;
        OrderId = string.IsNullOrEmpty(orderId) ? OrderId : orderId;
    }

    public override string ToString() =>
        $"{{Id:{Id}, ProductType:{ProductType}, LocalizedPriceString:{LocalizedPriceString}, LocalizedTitle:{LocalizedTitle}}}";
}
