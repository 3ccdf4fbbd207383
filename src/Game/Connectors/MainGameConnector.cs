/*
 * Wires up the main level and drives its plays. Compose makes the props first, then the router
 * whose table needs them, then the logics, some of which need the router. OnSceneStart lets the
 * logics subscribe, hooks up the messages and begins LevelStart. A new play runs ResetGame,
 * PrepareGameAsync, which calls CreateGame, and GameStartAsync, while a replay keeps its game and
 * skips the building. These steps share LevelId, the base class's Game and the profile in Store,
 * and they run inside Begin, which handles their errors.
 */
using R3;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Performance;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Debugging;
using Vantrel.Game.LevelScene.AdBreak;
using Vantrel.Game.Lives;
using Vantrel.Game.Logic.Analytics;
using Vantrel.Game.Logic.Playing;
using Vantrel.Game.Logic.Results;
using Vantrel.Game.Logic.Routers;
using Vantrel.Game.Model.Factories;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Messages;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;
using Vantrel.Game.Tracking.Desire;

namespace Vantrel.Game.Connectors;

/// <summary>
/// The root of the level scene. It puts the logics in their order and takes every play through its phases:
/// reset, build, fill the box, let the items land, play the boosters, start. From there on the logics take over.
/// </summary>
public sealed class MainGameConnector : PlayConnector
{
    private const float LandingSeconds = 2;
    private const float AmbientIntensity = 1.2f;
    private const string NormalStart = "normal_restart";
    private const string StartAfterFail = "failed_retry";

    public required BoosterMixin BoosterMixin { get; set; }

    public required ScriptableServiceProvider ServiceProvider { get; set; }

    public required BoolReactiveChannel RepeatModelChannel { get; set; }

    /// <summary>The name of the level screen's route and view.</summary>
    public required StringVariableReference GameUiRootVariable { get; set; }

    public required LevelCommands Commands { get; set; }

    public LevelBoosters Boosters { get; set; } = null!;

    public MagicTilesBehaviour MagicTilesBehaviour { get; set; } = null!;

    public VisualEffectsArtist VisualEffectsArtist { get; set; } = null!;

    public IReadOnlyList<RemoteConfigActiveTask> RemoteConfigActiveTasks { get; set; } = [];

    private Player Player => Store.Player;

    protected override TrackerScene TrackedAs => TrackerScene.game;

    protected override void Compose()
    {
        var props = new LevelProps(this, GameMixin, Commands, Subscriptions);
        RouterSetup(GameUiRootVariable.Value, props);
        foreach (var task in RemoteConfigActiveTasks)
            task.GetData();
        RegisterLogics();
        props.RegisterPropsLogic(Runner);
    }

    private void RouterSetup(string root, LevelProps props)
    {
        var router = new OGUIRouter(Canvas, new LevelRoutes(this, props).Table(root));
        router.UseFrameTimeAnnotation(new ObjectFactory(ServiceProvider));
        Router = router;
    }

    /// <summary>
    /// The logics hear a message in this order. When level 25 is won, those before <see cref="GameDataLogic"/> still read 25 in the
    /// profile, and those after it read 26.
    /// </summary>
    private void RegisterLogics()
    {
        Runner.RegisterLogic(new MainGameTrackLogic(Store, GameMixin.GameTimer, ObservableGameInteraction))
            .RegisterLogic(new VictoryRouterLogic(Router))
            .RegisterLogic(new GameOverRouterLogic(Router, GameMixin.GameTimer, GameMixin, Commands.GoldRevive, Commands.Revive))
            .RegisterLogic(new NewPackLogic())
            .RegisterLogic(new CollectionSlotLogic());
        Boosters.RegisterLogics(Runner, ServiceProvider);
        MagicTilesBehaviour.RegisterLogic(Runner);
        Subscriptions.Add(ScriptableLogicManager.SubscribeCondition());
        ScriptableLogicManager.Register(Runner);
        // The ad-break switch at the end is read once, so turning it on later adds no logic to
        // this scene.
        Runner.RegisterLogic(new GameDataLogic(Store, GameMixin))
            .RegisterLogic(new StarsLogic())
            .RegisterLogic(new ComboLogic { FrozenChannel = ComboFrozenChannel })
            .RegisterLogic(new CountdownLogic())
            .RegisterLogic(new DebugLogic())
            .RegisterLogic(new EventSendLogic())
            .RegisterLogic(new BoxCleanLogic())
            .RegisterLogic(new ModelOptimizationLogic())
            .RegisterLogic(CoreAssets.AdBreakActiveTask.ReactiveChannel.Value ? new AdBreakLogic() : null);
    }

    protected override void LoadRootView()
    {
        // LevelId is set only in CreateGame, so the route takes its level from the profile.
        Router.Push(($"/{GameUiRootVariable.Value}", Core.Routing.Router.CreateQuery(("Level", Player.MainGameLevel))));
        Director.SyncData();
    }

    protected override void OnSceneStart()
    {
        Scenes.First<Light>()?.AmbientIntensity = AmbientIntensity;
        // Comes before Begin so that the logics can subscribe before CreateGame publishes the
        // level.
        Runner.RegisterQueue.Execute(Subscriptions);
        On<ToHome>(OnToHome);
        // The fail route refreshes the shown hat level and then publishes GameFail, so this puts
        // the shown value back to 0. The profile's own hat level is not touched here.
        Receive<GameFail>().Subscribe(_ => LevelRoutes.ResetWizardLevelUIData()).AddTo(this);
        On<GameUI.Play>(OnPlay);
        On<PlayerUI.AddStars>(message => Save(() => Player.AddStar(message.Stars)));
        On<AddPropMessage>(message => Save(() => Player.AddItem(message.PropsName, message.Count)));
        Begin(LevelStart).Detach();
    }

    private void Save(Action change)
    {
        change();
        Store.CommitPlayer();
    }

    private async Task LevelStart()
    {
        ResetGame();
        await Wait.NextFrame(Token);
        // After a cancelled build nothing starts. Quiet absorbs a cancellation of the start, so
        // the record below is added even then.
        if (await PrepareGameAsync())
            await GameStartAsync(NormalStart).Quiet();
        Exp16DataTool.Instance.AddRecord(LevelId);
    }

    private void ResetGame()
    {
        VisualEffectsArtist.ClearAll();
        Runner.ResetQueue.Execute();
    }

    protected override (IGame Game, IDisposable Owner) CreateGame()
    {
        var levelId = Player.MainGameLevel;
        ILevel level = LevelFactory.CreateMainLevel(levelId);
        // The debug tool may swap the level and its number, so LevelId, the message and the
        // factory must take the number after this call. With the profile at 30 and a debug level
        // 7, LevelId becomes 7 while the profile stays at 30.
        LevelDebugger.InsteadLevel(Store.DebugModels, ref level, ref levelId);
        LevelId = levelId;
        new GameUI.Level(LevelId).Publish();
        var factory = new EntityFactory(LevelId);
        Logger.Log($"repetitive_enable Value: [{RepeatModelChannel.Value}]");
        Logger.Log($"EntityFactory : [{factory}]");
        LevelDebugger.InsteadEntityFactory(Store.DebugModels, ref factory);
        var mainGame = new MainGame(level, Stage, ObjectContainer, factory);
        // This call and the next may put another mode around mainGame. The result is what gets
        // played, but mainGame is what gets disposed, hence the pair that is returned.
        var game = GameMixin.HandleDynamicLevelGame(mainGame, mainGame, factory, Player.MainLevelLayer, Player.CurrentMainLevelFailTimes);
        MagicTilesBehaviour.OnCrateGame(ref game, mainGame, factory);
        Store.ResetAppReopen();
        return (game, mainGame);
    }

    private async Task GameStartAsync(string startFrom)
    {
        var token = Runner.GetGameCancellationToken();
        UIStore.Player.ReviveCount = 0;
        (Game as GameMode)?.CheckModelLimit();
        // Boosters are taken only after this wait, so a play cancelled while the items land has
        // used up none.
        await Wait.Seconds(LandingSeconds, token);
        var boosters = TakeBoosters(startFrom);
        await Runner.BoosterPlayQueue.Execute(boosters, token);
        token.ThrowIfCancellationRequested();
        try
        {
            Runner.StartQueue.Execute();
        }
        catch
        {
            // The refund is committed before the error goes on, so a scene set up anew finds the
            // stake back in the profile.
            ReturnStake(boosters);
            throw;
        }
    }

    /// <summary>Gives back what a start has cost that then failed, since the scene is set up anew and the next start costs the same.</summary>
    private void ReturnStake(BoosterUsage boosters)
    {
        PowerManager.Instance.ReturnForGameStart();
        PlayerMixin.ReturnBooster(Player, boosters);
        Store.CommitPlayer();
        BoosterMixin.UseAgain(boosters);
    }

    private BoosterUsage TakeBoosters(string startFrom)
    {
        // Below the unlock level the hat counts as 0 whatever the profile holds: a stored 2
        // becomes 0 just below that level and stays 2 from it on.
        var hatLevel = LevelId >= UnlockLevels.WizardHat ? Player.WizardHatLevel : 0;
        var usage = BoosterMixin.ReadUsage() with { StartFrom = startFrom, WizardHatLevel = hatLevel };
        if (PlayerMixin.ConsumeBooster(Player, usage))
            Store.CommitPlayer();
        return usage;
    }

    /// <summary>Passes a click on to the logics, unless a control of the interface has taken it. Nothing in the game uses it.</summary>
    public void ClickActionOnPerformed()
    {
        if (Selection.Current is { } control)
            Logger.Log("ClickActionOnPerformed Blocked By UI", control);
        else
            Runner.PlayerClickQueue.Execute();
    }

    private void OnPlay(GameUI.Play play)
    {
        // Must come first, because the play begun below reads the chosen boosters back in
        // TakeBoosters.
        BoosterMixin.Use(play);
        // With LevelId 12, a message for 12 replays the game and one for 13 leads to LevelNext.
        // LevelNext ignores the message's number, since CreateGame takes the level from the
        // profile.
        Begin(() => play.LevelId == LevelId ? LevelRestart(play.FromFail) : LevelNext()).Detach();
    }

    private async Task LevelRestart(bool isFromFail)
    {
        // The game is reset but not built again. GameStartAsync still waits for the landing and
        // takes boosters anew.
        ResetGame();
        await GameStartAsync(isFromFail ? StartAfterFail : NormalStart);
    }

    /// <summary>Goes on to another level without leaving the scene. Nothing in the game uses it.</summary>
    private async Task LevelNext()
    {
        // The reset waits until the cover has closed, and PrepareGameAsync opens it again once the
        // new board is filled.
        DisposeCurrentGame();
        Transition.PlayIn();
        await Transition.End(Token);
        ResetGame();
        if (await PrepareGameAsync())
            await GameStartAsync(NormalStart);
    }

    private void OnToHome(ToHome message)
    {
        // Has to precede LeaveForHome, which sets IsLeaving. A second message during the departure
        // therefore neither gives up twice nor leaves twice.
        if (message.IsGivenUpGame && !IsLeaving)
            GiveUp();
        LeaveForHome(message.Stars);
    }

    /// <summary>Ends the play by the player's own wish, which costs the wizard hat.</summary>
    internal void GiveUp()
    {
        // Between two games Game is null, and the hat is cleared and saved all the same.
        // LevelRoutes calls this for a restart from the pause screen too, so that also costs the
        // hat.
        Game?.GiveUp();
        Save(Player.ClearWizardHatLevel);
    }
}
