using R3;

namespace Vantrel.Game.Model.Commands;

/// <summary>True when both conditions are. The plain condition is checked again each time that the observable one sends a value.</summary>
public sealed class LinkedObservableCondition(ICondition condition, Observable<bool> observableCondition) : Observable<bool>
{
    protected override IDisposable SubscribeCore(Observer<bool> observer) =>
        observableCondition.Select(holds => condition.Statement() && holds).Subscribe(observer.Wrap());
}
