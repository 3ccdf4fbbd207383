using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Logic.Playing;

/// <summary>The magnifier completes one set: that of the largest group in the slot bar, or else of the first item in the box.</summary>
public sealed class MagnifierLogic(NormalProps props) : PropLogic(props, UnlockLevels.Magnifier)
{
    protected override ConditionalFunction CreateFunction(IGame game) =>
        new(CreateObservableCondition(game)) { Executor = CreateExecutor(game) };

    /// <summary>
    /// True while the box holds an item, and the slot bar has room for what its largest group lacks.
    /// It is false while the broom holds items, since the set may need one of them.
    /// </summary>
    public static Observable<bool> CreateObservableCondition(IGame game) => new LinkedObservableCondition(
        new NotEmptyCondition<ICollectable>(() => GetCollectableCollection(game)),
        HasRoom(game).CombineLatest(game.Stage.ExpectsItems, (hasRoom, expectsItems) => hasRoom && !expectsItems));

    private static CollectionCondition<ICollectable> HasRoom(IGame game) =>
        new(game.CollectionSlot.Contents, Level.SetSize) { GetCapacity = () => game.CollectionSlot.Capacity };

    public static IReadOnlyCollection<ICollectable> GetCollectableCollection(IGame game) => game.Collectables();

    private static FindExecutor<ICollectable> CreateExecutor(IGame game) => CreateFindExecutor(game, found => ExecuteAction(found, game));

    public static FindExecutor<ICollectable> CreateFindExecutor(IGame game, Action<IEnumerable<ICollectable>>? executeAction)
    {
        var executor = new FindExecutor<ICollectable>(() => GetCollectableCollection(game)) { ExecuteAction = executeAction };
        game.On(game.CollectionSlot.Contents, contents => executor.PriorityCollection = contents);
        return executor;
    }

    private static void ExecuteAction(IEnumerable<ICollectable> collectables, IGame game)
    {
        foreach (var item in collectables)
            game.Collect(item);
    }
}

/// <summary>The magnifier needs its scene's prop, so settings cannot make its logic. Nothing in the game uses it.</summary>
public sealed class ScriptableMagnifierLogic : ScriptableLogic
{
    public override ILogic CreateLogic() => throw new NotImplementedException("The level's connector makes the magnifier's logic.");
}
