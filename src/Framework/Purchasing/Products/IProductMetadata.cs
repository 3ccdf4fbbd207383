namespace Vantrel.Framework.Purchasing.Products;

/// <summary>What the store says about a product.</summary>
public interface IProductMetadata
{
    string? LocalizedPriceString { get; }
    string? LocalizedTitle { get; }
    string? LocalizedDescription { get; }
    string? IsoCurrencyCode { get; }
    decimal LocalizedPrice { get; }
}
