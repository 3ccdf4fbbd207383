using R3;

namespace Vantrel.Game.Core.Channels;

/// <summary>A stream that is shared as an asset. It keeps no value, so what is pushed while nobody listens is lost.</summary>
public abstract class ScriptableSubject<T> : SettingsAsset
{
    private Subject<T>? _subject;

    public Observable<T> Stream => _subject ??= new Subject<T>();

    public IDisposable Subscribe(Action<T> observer) => Stream.Subscribe(observer);

    public void OnNext(T value) => _subject?.OnNext(value);

    public void OnError(Exception error) => _subject?.OnCompleted(error);

    public void OnCompleted() => _subject?.OnCompleted();

    protected override void OnDisable()
    {
        _subject?.Dispose();
        _subject = null;
    }
}
