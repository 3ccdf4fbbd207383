using Vantrel.Foundation.Dispatch;

namespace Vantrel.Framework.Utilities;

/// <summary>Awaiting a context continues the caller on it. Nothing in the game uses it.</summary>
public static class AsyncExtension
{
    public static OrrinContextAwaiter GetAwaiter(this SynchronizationContext context) => new(context);
}
