using R3;

namespace Vantrel.Game.Model.Commands;

/// <summary>True when both conditions are. The plain one is asked anew for every value of the watched one.</summary>
public sealed class LinkedObservableCondition(ICondition condition, Observable<bool> observableCondition) : Observable<bool>
{
    protected override IDisposable SubscribeCore(Observer<bool> observer) =>
        observableCondition.Select(holds => condition.Statement() && holds).Subscribe(observer.Wrap());
}
