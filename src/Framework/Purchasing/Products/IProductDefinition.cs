/*
 * Identifies a product and its type, without any store data.
 */
namespace Vantrel.Framework.Purchasing.Products;

public interface IProductDefinition
{
    string Id { get; }
    ProductType ProductType { get; }
}
