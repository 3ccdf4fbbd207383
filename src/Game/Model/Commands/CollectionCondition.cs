using R3;
using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Commands;

/// <summary>True while the slot bar has room for the items that its largest group still needs to become a set.</summary>
public sealed class CollectionCondition<T>(Observable<IReadOnlyCollection<T>> contents, int mergeRequire) : Observable<bool>
    where T : IIdentifiable
{
    public Func<int>? GetCapacity { get; set; }

    public int Capacity => GetCapacity?.Invoke() ?? CollectionSlot.StandardCapacity;

    public bool Usable(IReadOnlyCollection<T> collection) => Capacity - collection.Count >= mergeRequire - collection.LargestKind().Length;

    protected override IDisposable SubscribeCore(Observer<bool> observer) => contents.Select(Usable).Subscribe(observer.Wrap());
}
