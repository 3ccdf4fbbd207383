using R3;

namespace Vantrel.Game.Core.Views;

/// <summary>Lets others wait for a tween to complete. If the tween is killed first, the wait never ends.</summary>
public static class ObservableTweenExtensions
{
    /// <summary>A stream without values that completes after the tween's earlier completion callbacks.</summary>
    public static Observable<Unit> OnCompleteAsObservable(this Tween tween) => Observable.Create<Unit>(observer =>
    {
        var earlier = tween.OnComplete;
        tween.OnComplete += observer.OnCompleted;
        return Disposable.Create(() => tween.OnComplete = earlier);
    });
}
