/*
 * Lets a receiver see each reported purchase; ignoring them is the default.
 */
namespace Vantrel.Framework.Purchasing.Billing;

internal interface IQueryPurchaseProcessor : IBillingProcessor
{
    void OnDataLoad(GooglePurchase purchase) { }
}
