using Vantrel.Game.Model.Entities;

namespace Vantrel.Game.Model.Rules;

/// <summary>What a mode that wraps a game may change about it.</summary>
public interface IGameCustomizer
{
    IGameTriggers Triggers { get; }

    /// <summary>Decides the order in which the items are dropped into the box.</summary>
    Func<IEnumerable<Entity>, IEnumerable<Entity>>? OrderBeforeDebut { set; }

    void AddEntity(Entity entity);

    /// <summary>Takes an item out of the play and disposes it, without counting it as matched.</summary>
    bool RemoveEntity(Entity entity);
}
