/*
 * Requires its implementer to handle product details, as OnLoadData has no default body.
 */
namespace Vantrel.Framework.Purchasing.Billing;

internal interface IQuerySkuDetailProcessor : IBillingProcessor
{
    void OnLoadData(SkuDetails details);
}
