using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Factories;

/// <summary>Makes groups of equal items, hidden, below the given container.</summary>
public interface IEntityFactory
{
    /// <summary>
    /// Makes <paramref name="count"/> groups of <paramref name="repeat"/> items. Cancelled loads leave null in their places.
    /// </summary>
    Task<Entity?[]> CreateAsync(Node objectContainer, int count, int repeat, CancellationToken cancellationToken);

    /// <summary>Makes further groups at once.</summary>
    Entity[] Create(Node objectContainer, int count, int repeat);
}
