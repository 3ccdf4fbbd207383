using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Model.Rules;

public interface IReadOnlyCollectionSlot
{
    int CollectedCount { get; }
    int Capacity { get; }

    /// <summary>The fullest the bar has been in this play, not counting inserts that completed a set.</summary>
    int MaxCollectedCount { get; }

    IReadOnlyCollection<ICollectable> CreateSnapshot();
}

public interface ICapacityChangeable
{
    int Capacity { get; set; }
}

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

/// <summary>A row of items in which equal kinds stand side by side, and from which complete sets are taken.</summary>
public sealed class CollectionSlot(int capacity) : ICollectionSlot, IDisposable, ICapacityChangeable
{
    private readonly int _initCapacity = capacity;
    private readonly List<ICollectable> _items = [];
    private readonly Latest<IReadOnlyCollection<ICollectable>> _contents = new([]);

    public Observable<IReadOnlyCollection<ICollectable>> Contents => _contents;
    public int Capacity { get; set; } = capacity;
    public int CollectedCount => _items.Count;
    public int MaxCollectedCount { get; private set; }

    public IReadOnlyCollection<ICollectable> CreateSnapshot() => _items.ToArray();

    public void Start() => PublishContents();

    public bool Collect(ICollectable collectable)
    {
        if (!collectable.IsCollectable)
            return false;
        if (_items.Count >= Capacity)
        {
            Logger.Log("The collection slot is full!");
            return false;
        }

        var lastOfKind = _items.FindLastIndex(item => item.Identifier == collectable.Identifier);
        _items.Insert(lastOfKind < 0 ? _items.Count : lastOfKind + 1, collectable);
        if (_items.ByKind().All(kind => kind.Count() < Level.SetSize))
            MaxCollectedCount = Math.Max(MaxCollectedCount, _items.Count);
        PublishContents();
        return true;
    }

    public IReadOnlyList<IMatchable>? Merge(int count) => TakeFirstKind(kind => kind.Count() >= count);

    public IReadOnlyList<IMatchable>? Merge(int id, int count) => TakeFirstKind(kind => kind.Key == id);

    private IMatchable[]? TakeFirstKind(Func<IGrouping<int, IMatchable>, bool> qualifies)
    {
        var merged = _items.OfType<IMatchable>().Where(item => item.IsMatchable).ByKind().FirstOrDefault(qualifies)?.ToArray();
        if (merged is null)
            return null;

        _items.RemoveAll(item => item is IMatchable matchable && merged.Contains(matchable));
        PublishContents();
        return merged;
    }

    public ICollectable? Return()
    {
        var last = _items.LastOrDefault();
        if (last is not null)
            _items.RemoveAt(_items.Count - 1);
        PublishContents();
        return last;
    }

    public void Reset()
    {
        MaxCollectedCount = 0;
        Capacity = _initCapacity;
        _items.Clear();
        PublishContents();
    }

    private void PublishContents() => _contents.Publish(CreateSnapshot());

    public void Dispose() => _contents.Dispose();
}
