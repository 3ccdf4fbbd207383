/*
 * Marks a receiver of confirmation answers; adds no steps of its own.
 */
namespace Vantrel.Framework.Purchasing.Billing;

internal interface IAcknowledgeProcessor : IBillingProcessor;
