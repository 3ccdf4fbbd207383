using System.Runtime.CompilerServices;

namespace Vantrel.Foundation.Dispatch;

/// <summary>Continues its awaiter on a context: at once when already there, else by a post.</summary>
public readonly struct OrrinContextAwaiter(SynchronizationContext context) : INotifyCompletion
{
    public bool IsCompleted => SynchronizationContext.Current == context;

    public OrrinContextAwaiter GetAwaiter() => this;

    public void OnCompleted(Action continuation) => context.Post(static state => ((Action)state!)(), continuation);

    public void GetResult() { }
}
