/*
 * Reports a disconnection separately from a failure to connect.
 */
namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

public interface IConnectionCallback : IBillingCallback
{
    void OnSucceed();
    void OnDisconnected();
}
