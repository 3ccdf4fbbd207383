/*
 * Delivers product details one per call, apart from the closing answer.
 */
namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

public interface IQuerySkuDetailCallback : IBillingCallback
{
    void OnLoadData(SkuDetails details);
    void OnSucceed();
}
