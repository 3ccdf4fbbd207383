using Vantrel.Game.Boosters.Opening;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Magnet;

/// <summary>Takes the magnet's sets out of play, and remembers their items for the saucer.</summary>
public sealed class UFOFunctionManager : IFunctionManager
{
    private readonly IGame _game;
    private readonly RemovePairs _function;
    private readonly List<Entity> _removedEntities = [];

    public UFOFunctionManager(IGame game) => (_game, _function) = (game, new RemovePairs(game.Removables, Remove));

    public IReadOnlyList<Entity> RemovedEntities => _removedEntities;

    public void Execute() => _function.Execute();

    private bool Remove(IRemovable removable)
    {
        if (!_game.Remove(removable))
            return false;
        removable.OnRemove();
        _removedEntities.Add((Entity)removable);
        return true;
    }

    public void Dispose() => _function.Dispose();
}
