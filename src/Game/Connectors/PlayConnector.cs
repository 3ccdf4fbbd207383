using System.Collections.Specialized;
using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Connectors;

/// <summary>
/// What the level scene and the tutorial share: a runner with its logics, one game at a time, and leaving the scene while the
/// transition covers the screen.
/// </summary>
public abstract class PlayConnector : BaseConnector
{
    private IDisposable? _disposableGame;

    public required ScriptableLogicManager ScriptableLogicManager { get; set; }

    public required FloatVariable GameTime { get; set; }

    public required ObservableGameInteraction ObservableGameInteraction { get; set; }

    public required BoolReactiveChannel ComboFrozenChannel { get; set; }

    /// <summary>The parent of the items.</summary>
    public Node ObjectContainer { get; set; } = null!;

    /// <summary>How far from the container's origin items are dropped, up and down the screen.</summary>
    public float BuildAreaMaxLength { get; set; } = 5;

    public float BuildAreaMaxWidth { get; set; } = 2.5f;

    public Transition Transition { get; set; } = null!;

    /// <summary>Null until the first game is built, and between two games.</summary>
    public IGame? Game { get; private set; }

    /// <summary>The level of the game that was built last.</summary>
    public int LevelId { get; protected set; }

    protected LogicRunner Runner { get; } = LogicRunner.CreateInstance();

    /// <summary>The subscriptions that end with the scene.</summary>
    protected Bag Subscriptions { get; } = new();

    protected GameMixin GameMixin => field ??= new(Store, Director.PlayerMixin, GameTime);

    protected IStage Stage => field ??= new Stage(ObjectContainer, BuildAreaMaxLength, BuildAreaMaxWidth);

    protected internal bool IsLeaving { get; private set; }

    protected abstract TrackerScene TrackedAs { get; }

    protected sealed override void Init()
    {
        TrackerDataTool.Instance.UpdateTrackScene(TrackedAs);
        Node.Add(new AbsencePause(this));
        Compose();
    }

    /// <summary>Sets the router and registers the logics.</summary>
    protected abstract void Compose();

    protected void On<TMessage>(Action<TMessage> handler) where TMessage : UIMessage =>
        Subscriptions.Add(ReceiveUI<TMessage>().Subscribe(handler));

    /// <summary>
    /// Takes a play through its phases. After an error the player would stay in front of a closed cover or a dead board for ever, so the
    /// scene is set up anew.
    /// </summary>
    protected async Task Begin(Func<Task> phases)
    {
        try
        {
            await phases();
        }
        catch (Exception error) when (error is not OperationCanceledException && !IsLeaving && !IsDestroyed)
        {
            IsLeaving = true;
            SetUpAnew(error);
        }
    }

    /// <summary>Builds a game and fills its board. False when the play was cancelled.</summary>
    protected async Task<bool> PrepareGameAsync()
    {
        (Game, _disposableGame) = CreateGame();
        Runner.NextQueue.Execute(Game);
        var wasCancelled = await GameCreateAsync().Quiet();
        return !wasCancelled;
    }

    /// <summary>The game that is played, and what is to be disposed for it: the two differ when one mode wraps another.</summary>
    protected abstract (IGame Game, IDisposable Owner) CreateGame();

    private async Task GameCreateAsync()
    {
        var token = Runner.CreateGameCancellationToken();
        await Runner.CreateQueue.Execute(token);
        token.ThrowIfCancellationRequested();
        Transition.PlayOut();
    }

    protected void DisposeCurrentGame()
    {
        if (Game is null)
            return;
        _disposableGame?.Dispose();
        Game = null;
        _disposableGame = null;
        Runner.ReleaseQueue.Execute();
    }

    protected void LeaveForHome(int stars) => LeaveAsync(SceneKeys.Home, Core.Routing.Router.CreateQuery(("Stars", stars))).Detach();

    protected async Task LeaveAsync(string sceneKey, NameValueCollection? parameters = null)
    {
        if (IsLeaving || IsDestroyed)
            return;
        IsLeaving = true;
        PlayPause.RunClock();
        Transition.PlayIn();
        try
        {
            var next = await Director.CutSceneAsync(sceneKey, parameters);
            await Transition.End(Token);
            await next.Activate();
        }
        catch (Exception error) when (error is not OperationCanceledException && !IsDestroyed)
        {
            Log.Exception(error);
            await Transition.End(Token);
            if (Game is { IsVictory: false, IsFailed: false })
            {
                IsLeaving = false;
                Transition.PlayOut();
            }
            else
            {
                // There is no play left to go back to.
                Director.CutScene(sceneKey, parameters);
            }
        }
    }

    protected override void OnDestroy()
    {
        DisposeCurrentGame();
        Subscriptions.Dispose();
        GameMixin.Dispose();
        Runner.Dispose();
        TrackerDataTool.Instance.RemoveTrackScene(TrackedAs);
    }
}
