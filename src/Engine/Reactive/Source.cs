using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>A stream that tells its observers in order of subscription and completes when it is disposed.</summary>
public abstract class Source<T> : Observable<T>, IDisposable
{
    public bool IsDisposed { get; private set; }

    private protected Subscribers<Observer<T>> Observers { get; } = new();

    protected sealed override IDisposable SubscribeCore(Observer<T> observer)
    {
        if (IsDisposed)
        {
            observer.OnCompleted();
            return Disposable.Empty;
        }
        var subscription = Observers.Add(observer);
        Greet(observer);
        return subscription;
    }

    /// <summary>Runs inside the subscribe call, so that a source can tell a new observer its current value at once.</summary>
    private protected virtual void Greet(Observer<T> observer) { }

    private protected void TellAll(T value)
    {
        foreach (var entry in Observers.Snapshot)
            if (entry.IsActive)
                entry.Handler.OnNext(value);
    }

    public virtual void Dispose()
    {
        IsDisposed = true;
        foreach (var entry in Observers.Snapshot)
        {
            entry.Dispose();
            entry.Handler.OnCompleted();
        }
    }
}
