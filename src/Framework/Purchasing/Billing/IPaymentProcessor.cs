/*
 * Lets a receiver of purchase answers tell cancelling from failing.
 */
namespace Vantrel.Framework.Purchasing.Billing;

internal interface IPaymentProcessor : IBillingProcessor
{
    void OnCanceled() { }
}
