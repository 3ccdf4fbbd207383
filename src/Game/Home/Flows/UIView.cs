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
