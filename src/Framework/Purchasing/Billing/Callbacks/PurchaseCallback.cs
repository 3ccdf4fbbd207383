/*
 * Completes the awaited payment as paid, cancelled or failed, once the processor has handled that
 * outcome.
 */
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

internal sealed class PurchaseCallback(IPaymentProcessor processor) : BillingCallback<Transaction>, IPurchaseCallback
{
    public void OnSucceed(string token, string orderId) => Answer(processor.OnSucceed, new(InitiatePurchaseResult.Paid, token, orderId));

    public void OnCanceled() => Answer(processor.OnCanceled, new(InitiatePurchaseResult.Cancelled));

    public void OnFailed(int code, string message)
    {
        // Only ConfigurationError means an invalid signature; any other code, even an undefined
        // one, gives Unknown.
        var result = Known(code) == ErrorCode.ConfigurationError ? InitiatePurchaseResult.SignatureInvalid : InitiatePurchaseResult.Unknown;
        Answer(processor.OnFailed, new(result));
    }
}
