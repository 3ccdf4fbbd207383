/*
 * Completes the awaited connection after the processor has run. A disconnection goes only to the
 * processor, directly on the calling thread, and leaves the task alone.
 */
using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

internal sealed class ConnectionCallback(IConnectionProcessor processor) : BillingCallback<Connection>, IConnectionCallback
{
    public void OnSucceed() => Answer(processor.OnSucceed, new(true));

    public void OnFailed(int code, string message) => Answer(processor.OnFailed, new(false, Known(code)));

    public void OnDisconnected() => processor.OnDisconnected();
}
