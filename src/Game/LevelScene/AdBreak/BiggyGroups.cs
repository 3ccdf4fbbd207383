using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.LevelScene.AdBreak;

/// <summary>
/// Knows which groups of a level's items an ad break may still make big.
/// A group is a run of equal items in the level's list.
/// </summary>
public sealed class BiggyGroups
{
    private readonly Dictionary<Entity, int> _positions = [];
    private readonly Dictionary<string, int> _groupsByName = [];
    private readonly HashSet<int> _merged = [];
    private readonly HashSet<Entity> _unusable = [];
    private readonly List<Entity> _biggy = [];
    private int _size = Level.SetSize;

    /// <summary>Takes note of a level's items, unless that was done since the last reset.</summary>
    public void Record(IGame game)
    {
        if (_positions.Count > 0)
            return;

        _size = game.Level.MatchRequiredNum;
        foreach (var (position, item) in game.Entities.Values.Index())
        {
            _positions[item] = position;
            // If a kind has several groups, its name is mapped to the first of them.
            if (position % _size == 0)
                _groupsByName.TryAdd(item.Node.Name, position / _size);
        }
    }

    public void Reset()
    {
        _positions.Clear();
        _groupsByName.Clear();
        _merged.Clear();
        _unusable.Clear();
        _biggy.Clear();
    }

    public void AddMergeEntity(Entity entity)
    {
        if (_positions.TryGetValue(entity, out var position))
            _merged.Add(position / _size);
    }

    public void AddUnusableEntity(Entity entity) => _unusable.Add(entity);

    public void UpdateUnuseableEntity() => _unusable.Clear();

    public void AddBiggyEntity(Entity entity)
    {
        if (!_biggy.Contains(entity))
            _biggy.Add(entity);
    }

    public void RemoveBiggyEntity(Entity entity) => _biggy.Remove(entity);

    public void ClearBiggyEntity() => _biggy.Clear();

    /// <summary>Whether a group is left that could grow.</summary>
    public bool HasCandidate(IGame game) => FindCandidates([.. game.Entities.Values]).Any();

    /// <summary>Shrinks the items that the last break made big and lets another group grow, if there is one.</summary>
    public void ChangeEntityScale(IGame game, ItemGrowth growth)
    {
        Entity[] items = [.. game.Entities.Values];
        var candidates = FindCandidates(items).ToList();
        var previous = BiggyClear(items, candidates);
        if (candidates.Count == 0)
            return;

        var chosen = Rng.Choice(candidates);
        FindBiggyEntity(items, chosen);
        Entity[] neighbours = [.. candidates.SelectMany(group => UsableOf(items, group))];
        _unusable.UnionWith(_biggy);
        growth.Play(_biggy, neighbours);
        if (_biggy.Count > 0)
            new InsertScreenEndMessage([.. _biggy], previous, chosen * _size).Publish();
    }

    /// <summary>The groups of which every item still lies in the box.</summary>
    private IEnumerable<int> FindCandidates(Entity[] items) =>
        FindNormalEntity(items).Concat(FindMagicEntity(items)).Except(_merged)
            .Where(group => UsableOf(items, group).Count(item => item is ICollectable { IsCollectable: true }) == _size);

    private void FindBiggyEntity(Entity[] items, int group) => _biggy.AddRange(UsableOf(items, group));

    private IEnumerable<int> FindNormalEntity(Entity[] items) =>
        from kind in items.OfType<NormalEntity>().ByKind()
        where kind.Any(item => item.IsRemovable) && !_unusable.Contains(kind.First()) && _groupsByName.ContainsKey(kind.First().Node.Name)
        select _groupsByName[kind.First().Node.Name];

    private IEnumerable<int> FindMagicEntity(Entity[] items) =>
        items.Where(item => item is IMagicEntity && _positions.ContainsKey(item) && !_unusable.Contains(item))
            .Select(item => _positions[item] / _size);

    private IEnumerable<Entity> UsableOf(Entity[] items, int group) =>
        items.Skip(group * _size).Take(_size).Where(item => !_unusable.Contains(item));

    private Entity[]? BiggyClear(Entity[] items, List<int> candidates)
    {
        if (_biggy.Count == 0)
            return null;

        Entity[] previous = [.. _biggy];
        _biggy.Clear();
        if (candidates.Count > 0)
        {
            Array.ForEach(previous, ItemGrowth.Shrink);
            _unusable.ExceptWith(previous);
        }

        if (Array.FindLastIndex(items, previous.Contains) / _size is > 0 and var group)
            candidates.Remove(group);
        return previous;
    }
}
