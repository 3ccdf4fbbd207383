/*
 * Adds a success that carries no data to the shared failure.
 */
namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

public interface IAcknowledgeCallback : IBillingCallback
{
    void OnSucceed();
}
