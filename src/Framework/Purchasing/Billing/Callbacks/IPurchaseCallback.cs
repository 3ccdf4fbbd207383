/*
 * Gives cancelling its own answer, apart from success and failure.
 */
namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

public interface IPurchaseCallback : IBillingCallback
{
    void OnSucceed(string token, string orderId);
    void OnCanceled();
}
