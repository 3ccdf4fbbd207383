using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;

namespace Vantrel.Game.Model.Rules;

/// <summary>One play of a level, as the level's logics and screens see it.</summary>
public interface IGame
{
    /// <summary>Every item of the play by its node, matched ones included, in the order in which they were added.</summary>
    IReadOnlyDictionary<Node, Entity> Entities { get; }

    ICollectionSlot CollectionSlot { get; }
    ILevel Level { get; }
    IStage Stage { get; }

    /// <summary>The number of sets matched so far.</summary>
    int MatchNum { get; }

    bool IsStarted { get; }
    bool IsFailed { get; }
    bool IsVictory { get; }
    bool IsGivenUp { get; }
    bool IsPaused { get; set; }

    /// <summary>A tap of the player; ignored unless the play is running.</summary>
    void Click(IClickable clickable);

    /// <summary>Puts an item into the slot bar without a tap, and tells whether the bar took it.</summary>
    bool Collect(ICollectable collectable);

    /// <summary>Counts an item as matched that a skill or booster took straight off the board.</summary>
    bool Remove(IRemovable removable);

    /// <summary>Loads the items and drops them into the box. The result is the number of items made.</summary>
    Task<int> CreatAsync(CancellationToken cancellationToken);

    void Start();

    /// <summary>Lets a lost play go on. Making room in the bar or adding time is the caller's part.</summary>
    void Resurrection();

    void GiveUp();
    void AddComponent(IGameComponent gameComponent);
    T? GetComponent<T>() where T : class;

    /// <summary>Hands over a subscription that ends with the game.</summary>
    void AddDisposable(IDisposable disposable);
}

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

/// <summary>Helpers that need only the interfaces of a game, and so serve every mode.</summary>
public static class GameExtensions
{
    /// <summary>Whether the play stands still: paused, lost or won.</summary>
    public static bool IsHalted(this IGame game) => game.IsPaused || game.IsFailed || game.IsVictory;

    /// <summary>The items that still lie in the box, in the order of the game's table.</summary>
    public static ICollectable[] Collectables(this IGame game) =>
        [.. game.Entities.Values.OfType<ICollectable>().Where(item => item.IsCollectable)];

    public static IRemovable[] Removables(this IGame game) => [.. game.Entities.Values.OfType<IRemovable>()];

    /// <summary>Binds a component to the game and registers it.</summary>
    public static T Attach<T>(this IGame game, T component) where T : IGameComponent
    {
        component.Bind(game);
        game.AddComponent(component);
        return component;
    }
}
