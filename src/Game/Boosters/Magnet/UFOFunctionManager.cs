/*
 * Gives RemovePairs two callbacks, one that lists what can be removed and one that removes it, and
 * records each entity the game gave up. Execute and Dispose pass straight to it.
 */
using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Magnet;

/// <summary>Takes the magnet's sets out of play, and remembers their items for the saucer.</summary>
public sealed class UFOFunctionManager(IGame game) : IFunctionManager
{
    private readonly List<Entity> _removedEntities = [];

    public RemovePairs Function => field ??= new(GetRemovableCollection, Remove);
    public IReadOnlyList<Entity> RemovedEntities => _removedEntities;

    public void Execute() => Function.Execute();

    private IRemovable[] GetRemovableCollection() => game.Removables();

    private bool Remove(IRemovable removable)
    {
        // A refused item returns early, so it gets no OnRemove and is not recorded for the saucer.
        if (!game.Remove(removable))
            return false;
        removable.OnRemove();
        _removedEntities.Add((Entity)removable);
        return true;
    }

    public void Dispose() => Function.Dispose();
}
