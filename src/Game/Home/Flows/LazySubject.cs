using R3;

namespace Vantrel.Game.Home.Flows;

/// <summary>A stream that keeps its last value while nobody listens, for the first who does. Nothing in the game uses it.</summary>
public sealed class LazySubject<T> : Observable<T>, IDisposable
{
    private readonly Mailbox<T> _values = new();
    private readonly Subject<Unit> _end = new();

    protected override IDisposable SubscribeCore(Observer<T> observer)
    {
        var ending = _end.Subscribe(static _ => { }, observer.OnCompleted);
        return observer.IsDisposed ? ending : Disposable.Combine(ending, _values.Subscribe(observer.OnNext));
    }

    public void OnNext(T value) => _values.Publish(value);

    public void OnError(Exception error) => _end.OnCompleted(error);

    /// <summary>A value that is still kept is dropped.</summary>
    public void OnCompleted() => _end.OnCompleted();

    public void Dispose()
    {
        _end.Dispose();
        _values.Dispose();
    }
}
