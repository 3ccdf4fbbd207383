using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Entities.Roles;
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
