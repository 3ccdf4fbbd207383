using Vantrel.Framework.Purchasing.Products;

namespace Vantrel.Framework.Purchasing.Billing.Callbacks;

/// <summary>Turns the plug-in's answer into a task that completes once, on the main thread.</summary>
internal abstract class BillingCallback<T>
{
    private readonly Completion<T> _answer = new();

    public Task<T> Ask(Action call)
    {
        call();
        return _answer.Wait();
    }

    /// <summary>Runs the service's own handling on the main thread, and only then gives the result to whoever awaits it.</summary>
    protected void Answer(Action process, T result) => MainThread.Run(() =>
    {
        process();
        _answer.TrySet(result);
    });

    protected static ErrorCode Known(int code) => Enum.IsDefined((ErrorCode)code) ? (ErrorCode)code : ErrorCode.Unknown;
}
