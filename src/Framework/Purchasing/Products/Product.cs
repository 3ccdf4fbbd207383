namespace Vantrel.Framework.Purchasing.Products;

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
