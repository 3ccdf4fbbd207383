/*
 * Forwards IGame calls to the wrapped game and keeps no copy of its state, so a read shows what
 * the wrapped game reports at that moment. Modes can be stacked, since MagicTilesGame accepts any
 * IGame, another mode included. A subclass changes behaviour by overriding the virtual members and
 * must supply Reset.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Modes;

/// <summary>A game that wraps another one and passes on whatever it does not change.</summary>
public abstract class GameMode(IGame wrapped) : IGame, IResettable
{
    public IGame GameImplementation => wrapped;

    public IReadOnlyDictionary<Node, Entity> Entities => wrapped.Entities;
    public ICollectionSlot CollectionSlot => wrapped.CollectionSlot;
    /// <summary>
    /// An override reaches only those who ask the mode; the wrapped game keeps its own level.
    /// MagicTilesGame relies on this when it subtracts the two durations to adjust the countdown.
    /// </summary>
    public virtual ILevel Level => wrapped.Level;
    public IStage Stage => wrapped.Stage;
    public int MatchNum => wrapped.MatchNum;
    public bool IsStarted => wrapped.IsStarted;
    public bool IsFailed => wrapped.IsFailed;
    public bool IsVictory => wrapped.IsVictory;
    public bool IsGivenUp => wrapped.IsGivenUp;

    public virtual bool IsPaused
    {
        get => wrapped.IsPaused;
        set => wrapped.IsPaused = value;
    }

    public virtual Task<int> CreatAsync(CancellationToken cancellationToken) => wrapped.CreatAsync(cancellationToken);
    public void Start() => wrapped.Start();
    public void Click(IClickable clickable) => wrapped.Click(clickable);
    public bool Collect(ICollectable collectable) => wrapped.Collect(collectable);
    public bool Remove(IRemovable removable) => wrapped.Remove(removable);
    public void Resurrection() => wrapped.Resurrection();
    public void GiveUp() => wrapped.GiveUp();
    public void AddComponent(IGameComponent gameComponent) => wrapped.AddComponent(gameComponent);
    public T? GetComponent<T>() where T : class => wrapped.GetComponent<T>();
    public void AddDisposable(IDisposable disposable) => wrapped.AddDisposable(disposable);
    /// <summary>
    /// Not forwarded, since a wrapped IGame need not be IResettable; MagicTilesGame tests for that
    /// with a cast.
    /// </summary>
    public abstract void Reset();

    /// <summary>Brings back the items that have ended up outside the box.</summary>
    public void CheckModelLimit() => PlayBox.CheckModelLimit(Entities.Values);
}
