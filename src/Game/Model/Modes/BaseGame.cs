/*
 * Runs one play from loading to its end. CreatAsync loads and places the items, Start opens the
 * play, and Click or Collect feeds items to PutIntoBar, which merges, counts and checks for a
 * loss. Skills take items out through Remove, which raises the same MatchedAmount; once that
 * equals the number of entities, the play is won. Matched items stay among the entities, so the
 * total holds and Reset can bring them all back. After Reset the game needs a new Start, and
 * Dispose ends it for good.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Lives;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.MagicTiles;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Model.Modes;

/// <summary>
/// The rules of a play: a tap puts an item into the slot bar, three of a kind merge, an empty board wins and a full
/// bar loses. The modes add countdown, combo and magic through the triggers and components.
/// </summary>
public sealed class BaseGame(ILevel level, IStage stage, Node objectContainer, IEntityFactory entityFactory, ICollectionSlot collectionSlot)
    : IGame, IResettable, IGameCustomizer, IDisposable, IGameOverRaiser, IGameTriggers
{
    private readonly OrderedDictionary<Node, Entity> _entities = [];
    private readonly List<IGameComponent> _components = [];
    private readonly CancellationTokenSource _lifetime = new();
    private readonly Bag _subscriptions = new();
    private bool _isCreating;
    private bool _isVictoryPublished;
    private bool _isDisposed;

    public IReadOnlyDictionary<Node, Entity> Entities => _entities;
    public ICollectionSlot CollectionSlot => collectionSlot;
    public ILevel Level => level;
    public IStage Stage => stage;

    public int MatchedAmount { get; private set; }
    /// <summary>
    /// Whole sets only: 7 matched items at 3 a set give 2. A set size of 0 gives 0 instead of a
    /// division by zero.
    /// </summary>
    public int MatchNum => Level.MatchRequiredNum == 0 ? 0 : MatchedAmount / Level.MatchRequiredNum;

    public bool IsCreated { get; private set; }
    public bool IsStarted { get; private set; }
    public bool IsFailed { get; private set; }
    public bool IsVictory { get; private set; }
    public bool IsGivenUp { get; private set; }
    public bool IsPaused { get; set; }

    public IGameTriggers Triggers => this;
    public IMergeTrigger? MergeTrigger { get; set; }
    public ICollectionSlotTrigger? CollectionSlotTrigger { get; set; }
    public IGameVictoryTrigger? GameVictoryTrigger { get; set; }
    public Func<IEnumerable<Entity>, IEnumerable<Entity>>? OrderBeforeDebut { get; set; }

    public async Task<int> CreatAsync(CancellationToken cancellationToken)
    {
        ThrowIfDisposed();
        if (_isCreating)
            throw new InvalidOperationException("Games can only be created once.");
        // Stays set even if the load fails or is cancelled, so an instance gets one attempt.
        _isCreating = true;
        Stage.Reset();
        Stage.SetAreaSize(Level.Width, Level.Length);

        // Either the caller's token or Dispose, through _lifetime, cancels the load.
        using var loading = CancellationTokenSource.CreateLinkedTokenSource(_lifetime.Token, cancellationToken);
        var loaded = await entityFactory.CreateAsync(objectContainer, Level.PairMatchNum, Level.MatchRequiredNum, loading.Token);
        foreach (var entity in loaded.KeepUnlessCancelled(loading.Token))
            AddEntity(entity);

        PlaceAll();
        IsCreated = true;
        return loaded.Length;
    }

    private void PlaceAll()
    {
        var ordered = OrderBeforeDebut?.Invoke(_entities.Values) ?? _entities.Values;
        // The copy fixes the whole order before the first debut and lets the entities change
        // meanwhile without breaking the loop.
        foreach (var entity in ordered.ToArray())
            Stage.Debut(entity);
    }

    public void Start()
    {
        ThrowIfDisposed();
        PropsTrackTool.Instance.UpdateFieldModelCount(_entities.Count);
        if (IsStarted)
            throw new InvalidOperationException("Game has started.");

        // Set before anyone is told, so that a tap made by a subscriber or component is not turned
        // away as too early.
        IsStarted = true;
        CollectionSlot.Start();
        new GameUI.GameStarted(Level.Identifier).Publish();
        foreach (var component in _components.ToArray())
            component.OnStart();
        CheckVictoryToPublish();
    }

    public void Click(IClickable clickable)
    {
        if (!IsStarted || this.IsHalted())
            return;

        new Click(clickable).Publish();
        if (clickable is ICollectable collectable)
            PutIntoBar(collectable);
    }

    /// <summary>
    /// Takes the same path as a tap, but without a Click message; false when the play is halted or
    /// the bar refuses the item.
    /// </summary>
    public bool Collect(ICollectable collectable) => !this.IsHalted() && PutIntoBar(collectable);

    private bool PutIntoBar(ICollectable item)
    {
        var isTaken = CollectionSlot.Collect(item);
        if (isTaken)
            MergeAndAnnounce(item);
        // Checked after the merge: with a capacity of 7, a seventh item that completes a set of
        // three leaves 4, and the play goes on. A refused item gets here too.
        if (CollectionSlot.CollectedCount == CollectionSlot.Capacity)
            OnBarFull();
        return isTaken;
    }

    private void MergeAndAnnounce(ICollectable item)
    {
        // Taken before Merge, so that the messages show the bar with the new item and its whole
        // set still in it.
        var snapshot = CollectionSlot.CreateSnapshot();
        // A lone magic item merges by its own identifier with a count of 1; other items need the
        // level's full set.
        var merged = MergesAlone(item) ? CollectionSlot.Merge(item.Identifier, 1) : CollectionSlot.Merge(Level.MatchRequiredNum);

        new InsertForTrack((Entity)item, snapshot, merged).Publish();
        if (merged is not null)
        {
            // Counted before the skill fires, whose own Remove calls then add to this amount.
            SetMatchedAmount(MatchedAmount + merged.Count);
            // A skill that fails must not take the win.
            Log.Guard(() => MergeTrigger?.OnMerge(merged));
            CheckVictoryToPublish();
        }

        // Last, so that the flight into the bar already knows of the skills and of the victory.
        new Insert((Entity)item, snapshot, merged).Publish();
    }

    private static bool MergesAlone(ICollectable item) =>
        item is MagicEntity magic && LocalGroupUtils.IsExp11GroupB() && MagicTileComponent.IsMagicEntityForExp11GroupB(magic);

    private void OnBarFull()
    {
        Logger.Log("Game Over!");
        RaiseGameOver(GameOverForm.OutOfBox);
        CollectionSlotTrigger?.OnCapacityOut();
    }

    /// <summary>
    /// Counts the item off but leaves it among the entities. A skill calls this once per item, so
    /// its last call can win the play.
    /// </summary>
    public bool Remove(IRemovable removable)
    {
        SetMatchedAmount(MatchedAmount + 1);
        CheckVictoryToPublish();
        return true;
    }

    private void SetMatchedAmount(int amount)
    {
        MatchedAmount = amount;
        // Only the flag is set here; the message waits for CheckVictoryToPublish, so that a merge
        // can fire its skill first.
        if (amount == _entities.Count)
        {
            IsVictory = true;
            GameVictoryTrigger?.OnVictory();
            PowerManager.Instance.IncrementForGameWin();
        }

        Log.Info($"MatchedAmount :  {amount}  :  {_entities.Count}");
        PropsTrackTool.Instance.UpdateFieldModelCount(_entities.Count - amount);
    }

    /// <summary>
    /// Reached from a merge and also from a skill inside that merge, so the second flag keeps
    /// Victory to one message per play.
    /// </summary>
    private void CheckVictoryToPublish()
    {
        if (!IsVictory || _isVictoryPublished)
            return;

        _isVictoryPublished = true;
        Logger.Log("Game Victory!");
        new Victory().Publish();
    }

    public void RaiseGameOver(GameOverForm gameOverForm)
    {
        if (IsFailed)
            return;

        // Set before publishing, so that another loss raised meanwhile is dropped; Resurrection or
        // a rewind clears it.
        IsFailed = true;
        new GameOver(gameOverForm).Publish();
    }

    public void Resurrection()
    {
        ThrowIfDisposed();
        IsFailed = false;
    }

    public void GiveUp()
    {
        ThrowIfDisposed();
        IsGivenUp = IsFailed = true;
    }

    /// <summary>Puts every item back into the box for a retry. The game must then be started again.</summary>
    public void Reset()
    {
        ThrowIfDisposed();
        if (!IsCreated || !IsStarted)
            return;

        Rewind();
        PlaceAll();
    }

    /// <summary>Takes the play back to before its start and leaves all items hidden under the container.</summary>
    public void Rewind()
    {
        ResetGameState();
        Stage.Reset();
        CollectionSlot.Reset();
        RaiseReset();
        foreach (var entity in _entities.Values)
        {
            entity.Node.SetActive(false);
            entity.Node.SetParent(objectContainer, keepWorld: true);
            entity.Reset();
        }
    }

    private void ResetGameState()
    {
        IsPaused = IsStarted = IsFailed = IsVictory = IsGivenUp = false;
        // Also reports the full item count to the tracker again.
        SetMatchedAmount(0);
        _isVictoryPublished = false;
    }

    private void RaiseReset()
    {
        foreach (var component in _components.ToArray())
            component.OnReset();
    }

    public void AddEntity(Entity entity) => _entities.Add(entity.Node, entity);

    public bool RemoveEntity(Entity entity)
    {
        // Only an entity of this game is disposed; the total needed for a win then falls by one.
        if (!_entities.Remove(entity.Node))
            return false;

        entity.Dispose();
        return true;
    }

    public void AddComponent(IGameComponent gameComponent) => _components.Add(gameComponent);

    /// <summary>
    /// When several components fit, the one added first is returned; null when none does.
    /// </summary>
    public T? GetComponent<T>() where T : class => _components.OfType<T>().FirstOrDefault();

    public void AddDisposable(IDisposable disposable) => _subscriptions.Add(disposable);

    public void Dispose()
    {
        if (_isDisposed)
            return;

        _isDisposed = true;
        // Cancelled before it is disposed, so that a load in progress gets the signal.
        _lifetime.Cancel();
        _lifetime.Dispose();
        _subscriptions.Dispose();
        foreach (var entity in _entities.Values)
            entity.Dispose();
        _components.Clear();
        _entities.Clear();
    }

    private void ThrowIfDisposed()
    {
        if (_isDisposed)
            throw new ObjectDisposedException(nameof(BaseGame), "Game is Disposed!");
    }
}
