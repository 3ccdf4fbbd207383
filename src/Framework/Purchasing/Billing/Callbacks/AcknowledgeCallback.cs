/*
 * Completes the awaited acknowledgement with success or a known error code, after the processor
 * has handled that same outcome.
 */
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

internal sealed class AcknowledgeCallback(IAcknowledgeProcessor processor) : BillingCallback<AcknowledgeResult>, IAcknowledgeCallback
{
    public void OnSucceed() => Answer(processor.OnSucceed, new(true));

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, new(false, Known(code)));
}
