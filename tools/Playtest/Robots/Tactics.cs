using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Playtest.Robots;

/// <summary>Chooses the next tap as a careful player would, from the slot bar and from what can be seen of the pile.</summary>
public static class Tactics
{
    /// <summary>
    /// Goes for the set that lacks the fewest items and lies wholly in sight. Without one it digs,
    /// with the kind that is nearest to being a set. Null when no item can be seen.
    /// </summary>
    public static Vector2? NextTap(IGame game)
    {
        var bar = game.CollectionSlot.CreateSnapshot();
        var room = game.CollectionSlot.Capacity - bar.Count;
        List<(Vector2 Point, int Unseen)> partlySeen = [];
        foreach (var (items, lacking) in KindsByNeed(game, bar))
        {
            Vector2[] seen = [.. items.Select(BoardSight.Find).OfType<Vector2>().Take(lacking)];
            if (seen.Length == lacking && lacking <= room)
                return seen[0];
            if (seen.Length > 0)
                partlySeen.Add((seen[0], lacking - seen.Length));
        }

        return partlySeen.Count == 0 ? null : partlySeen.MinBy(kind => kind.Unseen).Point;
    }

    /// <summary>Kinds that lack equally many come in the order of their highest item, as do the items of a kind.</summary>
    private static IEnumerable<(IEnumerable<Node> Items, int Lacking)> KindsByNeed(IGame game, IReadOnlyCollection<ICollectable> bar) =>
        from kind in game.Collectables().OrderByDescending(item => NodeOf(item).Position.Y).ByKind()
        let lacking = game.Level.MatchRequiredNum - bar.Count(item => item.Identifier == kind.Key)
        orderby lacking
        select (kind.Select(NodeOf), lacking);

    private static Node NodeOf(ICollectable item) => ((Entity)item).Node;
}
