using R3;

namespace Vantrel.Game.Home.Flows;

/// <summary>A view that is handed the whole presentation at every update.</summary>
public abstract class ObserverView<T> : View<T> where T : Observable<T>
{
    protected override IDisposable OnSubscribe(T presentation) => presentation.Subscribe(OnPresentationNext);

    protected abstract void OnPresentationNext(T presentation);
}
