using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities.Roles;

namespace Vantrel.Game.Model.Rules;

/// <summary>The slot bar into which tapped items fly.</summary>
public interface ICollectionSlot : IReadOnlyCollectionSlot, IResettable
{
    /// <summary>The items from left to right: at once, and again after every change.</summary>
    Observable<IReadOnlyCollection<ICollectable>> Contents { get; }

    bool Collect(ICollectable collectable);

    /// <summary>Takes out the leftmost kind that has at least <paramref name="count"/> items.</summary>
    IReadOnlyList<IMatchable>? Merge(int count);

    /// <summary>Takes out all items of one kind, however few they are.</summary>
    IReadOnlyList<IMatchable>? Merge(int id, int count);

    /// <summary>Takes out the rightmost item, if there is one.</summary>
    ICollectable? Return();

    void Start();
}
