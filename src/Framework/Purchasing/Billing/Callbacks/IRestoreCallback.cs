/*
 * Delivers owned products per purchase; the closing success carries none.
 */
namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

public interface IRestoreCallback : IBillingCallback
{
    void OnLoadData(string[] productIds, GooglePurchase purchase);
    void OnSuccess();
}
