using R3;

namespace Vantrel.Game.Home.Flows;

/// <summary>Shows a presentation of its scope while it is enabled.</summary>
public abstract class UIView<T> : ScopedComponent
{
    private readonly SerialSlot _subscription = new();

    protected override void OnEnable() => _subscription.Current = OnSubscribe(Resolve<T>());

    protected abstract IDisposable OnSubscribe(T presentation);

    protected override void OnDisable() => _subscription.Clear();
}

/// <summary>A view that may complete its own fields before it is first enabled.</summary>
public abstract class View<T> : UIView<T>
{
    protected override void OnCreate() => Validate();

    protected virtual void Validate() { }
}

/// <summary>A view that is handed the whole presentation at every update.</summary>
public abstract class ObserverView<T> : View<T> where T : Observable<T>
{
    protected override IDisposable OnSubscribe(T presentation) => presentation.Subscribe(OnPresentationNext);

    protected abstract void OnPresentationNext(T presentation);
}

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

public static class UIComponentExtensions
{
    public static IDisposable SubscribeToInteractable(this Observable<bool> source, Group canvasGroup) =>
        source.Subscribe(canvasGroup, static (interactable, group) => group.Interactable = interactable);

    /// <summary>Runs the action whenever the flag is found set, at once if it is set already.</summary>
    public static IDisposable WhenSet(this Observable<bool> flag, Action action) =>
        flag.Where(static isSet => isSet).Subscribe(_ => action());
}
