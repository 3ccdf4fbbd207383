using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Functions;

// When the magnifier and the idle hint can work: there is an item in the box, and room in the bar for what its set lacks.

/// <summary>A condition that is evaluated when it is asked.</summary>
public interface ICondition
{
    bool Statement();
}

public sealed class NotEmptyCondition<T>(Func<IReadOnlyCollection<T>> queryAll) : ICondition
{
    public bool Statement() => queryAll().Count > 0;
}

/// <summary>True while the slot bar has room for the items that its largest group still needs to become a set.</summary>
public sealed class CollectionCondition<T>(Observable<IReadOnlyCollection<T>> contents, int mergeRequire) : Observable<bool>
    where T : IIdentifiable
{
    public Func<int>? GetCapacity { get; set; }

    public int Capacity => GetCapacity?.Invoke() ?? SlotCapacity.Standard;

    public bool Usable(IReadOnlyCollection<T> collection) => Capacity - collection.Count >= mergeRequire - collection.LargestKind().Length;

    protected override IDisposable SubscribeCore(Observer<bool> observer) => contents.Select(Usable).Subscribe(observer.Wrap());
}

/// <summary>True when both conditions are. The plain condition is checked again each time that the observable one sends a value.</summary>
public sealed class LinkedObservableCondition(ICondition condition, Observable<bool> observableCondition) : Observable<bool>
{
    protected override IDisposable SubscribeCore(Observer<bool> observer) =>
        observableCondition.Select(holds => condition.Statement() && holds).Subscribe(observer.Wrap());
}
