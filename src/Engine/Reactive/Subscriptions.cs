using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>Ties a subscription to whatever it should end with.</summary>
public static class Subscriptions
{
    public static T AddTo<T>(this T subscription, Bag bag) where T : IDisposable
    {
        bag.Add(subscription);
        return subscription;
    }

    public static T AddTo<T>(this T subscription, SerialSlot slot) where T : IDisposable
    {
        slot.Current = subscription;
        return subscription;
    }

    public static T AddTo<T>(this T subscription, CancellationToken token) where T : IDisposable
    {
        token.Register(subscription.Dispose);
        return subscription;
    }

    /// <summary>Ends the subscription when the component is destroyed.</summary>
    public static T AddTo<T>(this T subscription, Component component) where T : IDisposable => subscription.AddTo(component.Token);

    public static ReadOnlyValue<T> ToValue<T>(this Observable<T> source) => new(source);

    public static ReadOnlyValue<T> ToValue<T>(this Observable<T> source, T initial) => new(source, initial);

    /// <summary>Calls every handler, also after one that fails, and ends when all have. The failure is then the caller's.</summary>
    internal static Task CallAll<T>(this Subscribers<Func<T, Task>> handlers, T argument) =>
        Task.WhenAll(handlers.Snapshot.Where(entry => entry.IsActive).Select(async entry => await entry.Handler(argument)).ToArray());
}
