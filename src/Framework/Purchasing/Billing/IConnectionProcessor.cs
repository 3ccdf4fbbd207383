/*
 * Lets a receiver of connection answers also react to a lost connection.
 */
namespace Vantrel.Framework.Purchasing.Billing;

internal interface IConnectionProcessor : IBillingProcessor
{
    void OnDisconnected() { }
}
