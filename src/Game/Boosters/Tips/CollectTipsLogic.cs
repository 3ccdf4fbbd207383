/*
 * Shows the idle hint and ends it again. OnNext wires the logic to a game, and OnStart starts the
 * idle clock, whose function looks for a set and passes it to ExecuteAction, which has
 * TipsController lift the items. TipsInteractionObserver sorts the pointer's input into
 * OnClickHinted and OnCancel, which let items go, clear the idle time and raise the events. The
 * list of hinted items in TipsController is the shared state that decides whether a tap completes,
 * continues or misses a hint.
 */
using R3;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Playing;
using Vantrel.Game.Model.Entities;
using Vantrel.Game.Model.Functions;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Boosters.Tips;

/// <summary>The idle hint: after three seconds without a tap, the items that would complete a set rise out of the pile.</summary>
public sealed class CollectTipsLogic : IGameNext, IGameStart, IGameReset, IGameRelease, IDisposable
{
    private const float IdleSeconds = 3;

    private readonly TipsController _tips = new();
    private readonly TipsTimeController _idleTime = new();
    private readonly TipsInteractionObserver _interaction;

    public CollectTipsLogic() => _interaction = new TipsInteractionObserver(IsHintedGameObject);

    /// <summary>
    /// The initial value goes straight to the backing field, so ChangeEnable first runs on a later
    /// assignment. OnNext reads this once, so enabling it afterwards does not wire up a game that
    /// was skipped.
    /// </summary>
    public bool Enable { get; set => ChangeEnable(field = value); } = true;
    public ReactiveCollectableSet? ReactiveCollectableSet { get; init; }
    public ObservableGameInteraction? ObservableGameInteraction { get; init; }
    public CollectTipsEvents CollectTipsEvents { get; init; } = new();

    public bool IsHintedGameObject(Node node) => _tips.HintedGameObjects.Contains(node);

    public void OnNext(IGame game)
    {
        Log.Info($"CollectTipsLogic Enable {Enable}");
        if (!Enable)
            return;
        // These delegates capture the game, so each OnNext must replace them.
        _tips.IsExecutable = node => IsHintExecutable(game, node);
        _tips.RestingScale = node => ScaleOf(game, node);
        _idleTime.Function = CreateFunction(game);
        // Without this channel, taps neither complete nor cancel a hint.
        if (ObservableGameInteraction is not null)
            game.AddDisposable(_interaction.SubscribeGameInteraction(ObservableGameInteraction));
        game.On(_interaction.ObserveClickHinted(), OnClickHinted);
        game.On(_interaction.ObserveCancel(), OnCancel);
        // Only changes get through, beginning with the first value. A game that waits, starts,
        // halts and resumes gives false, true, false, true. Each false pauses the clock and drops
        // the hint.
        var isBeingPlayed = Observable.EveryUpdate(Frames.AfterUpdate).Select(_ => game.IsStarted && !game.IsHalted());
        game.On(isBeingPlayed.DistinctUntilChanged(), ChangeEnable);
        // This runs each frame because a hinted item can lose its outline at any time. Refresh
        // leaves items that still have it alone.
        game.On(Observable.EveryUpdate(Frames.AfterUpdate), _ => _tips.Refresh());
    }

    /// <summary>
    /// Only a collectable that says it is not collectable is refused. A node without an entity
    /// passes.
    /// </summary>
    private static bool IsHintExecutable(IGame game, Node node) =>
        game.Entities.GetValueOrDefault(node) is not ICollectable { IsCollectable: false };

    /// <summary>
    /// A node that has no NormalEntity falls back to the general model scale.
    /// </summary>
    private static float ScaleOf(IGame game, Node node) =>
        (game.Entities.GetValueOrDefault(node) as NormalEntity)?.DefaultScale ?? ModelOptimizationData.GetModelScale();

    /// <summary>It finds what the magnifier would, so it never shows a set for which the bar has no room.</summary>
    private ConditionalFunction CreateFunction(IGame game)
    {
        var function = new ConditionalFunction(MagnifierLogic.CreateObservableCondition(game))
        {
            Executor = MagnifierLogic.CreateFindExecutor(game, found => ExecuteAction([.. found])),
        };
        // The function captures this game, so it is disposed of along with the game's other
        // disposables.
        game.AddDisposable(function);
        return function;
    }

    private void ExecuteAction(ICollectable[] set)
    {
        // The set is published before HintEvent, so that a listener already finds the new items.
        ReactiveCollectableSet?.Value = set;
        _tips.Hint(set.OfType<Entity>().Select(item => item.Node));
        CollectTipsEvents.HintEvent.Invoke();
    }

    private void OnClickHinted(Node node)
    {
        // The count is checked before the tapped item is removed, so 1 means the last one. With
        // three items, the first two taps only release theirs, and the third completes the hint.
        if (_tips.HintedGameObjects.Count == 1)
        {
            CollectTipsEvents.CompleteGuideEvent.Invoke();
            _idleTime.Clear();
        }

        _tips.ClearHinted(node);
    }

    private void OnCancel(bool clear)
    {
        // The pointer may cancel at every fixed step while it is down. The first cancel empties
        // the list, so one hint is missed only once, while the idle time is cleared each time.
        if (_tips.HintedGameObjects.Count > 0)
        {
            Log.Info($"TipsController ClearAllHinted {clear}");
            CollectTipsEvents.MissGuideEvent.Invoke();
        }

        _idleTime.Clear();
        if (clear)
            _tips.ClearAllHinted();
        else
            _tips.CancelAllHinted();
    }

    public void OnEnableChange(bool enable) => ChangeEnable(enable);

    /// <summary>
    /// Dropping the hint here raises no MissGuideEvent, since the player did not turn it down.
    /// </summary>
    private void ChangeEnable(bool enable)
    {
        _idleTime.IsPaused = !enable;
        if (!enable)
            _tips.ClearAllHinted();
    }

    public void OnStart() => _idleTime.Start(IdleSeconds);

    public void OnReset() => _idleTime.Stop();

    public void OnRelease() => _idleTime.Stop();

    public void Dispose()
    {
        // This disposes of the observer's subjects, so the logic cannot be wired to a game
        // afterwards.
        _interaction.Dispose();
        _idleTime.Dispose();
    }
}

/// <summary>Raised when a hint is shown, when the player takes its last item, and when the player does something else instead.</summary>
public sealed class CollectTipsEvents
{
    public GameEvent HintEvent { get; } = new();
    public GameEvent CompleteGuideEvent { get; } = new();
    public GameEvent MissGuideEvent { get; } = new();
}

/// <summary>The items of the latest hint. Nothing in the game reads them.</summary>
public sealed class ReactiveCollectableSet : ReactiveChannel<IReadOnlyCollection<ICollectable>?>
{
    public Value<IReadOnlyCollection<ICollectable>?> Collectables => ReactiveProperty;
}

/// <summary>The settings of the idle hint.</summary>
public sealed class ScriptableCollectTipsLogic : ScriptableLogic
{
    private CollectTipsLogic? _logic;

    public ReactiveCollectableSet? ReactiveCollectableSet { get; set; }
    public ObservableGameInteraction? ObservableGameInteraction { get; set; }
    public CollectTipsEvents CollectTipsEvents { get; } = new();

    /// <summary>
    /// The events object belongs to the settings and is passed to each logic, so listeners stay
    /// connected when another one is created.
    /// </summary>
    public override ILogic CreateLogic() => _logic = new CollectTipsLogic
    {
        ReactiveCollectableSet = ReactiveCollectableSet,
        ObservableGameInteraction = ObservableGameInteraction,
        CollectTipsEvents = CollectTipsEvents,
    };

    protected override void OnDisable() => _logic?.Dispose();
}
