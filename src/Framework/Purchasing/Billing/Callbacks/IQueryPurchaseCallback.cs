/*
 * Delivers purchases one per call, apart from the closing answer.
 */
namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

public interface IQueryPurchaseCallback : IBillingCallback
{
    void OnDataLoad(GooglePurchase purchase);
    void OnSucceed(string skuType);
}
