using R3;

namespace Vantrel.Game.Home.Flows;

/// <summary>
/// A presentation of plain fields that announces itself to a new observer,
/// and to all of them after each <see cref="Update"/>.
/// </summary>
public abstract class ObservablePresentation<T> : Observable<T>, IDisposable
{
    private Latest<T>? _subject;

    /// <summary>The derived presentation itself.</summary>
    protected abstract T Presentation { get; }

    protected override IDisposable SubscribeCore(Observer<T> observer) => (_subject ??= new(Presentation)).Subscribe(observer.Wrap());

    public void Update() => _subject?.Publish(Presentation);

    public virtual void Dispose() => _subject?.Dispose();
}
