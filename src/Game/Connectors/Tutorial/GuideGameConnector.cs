using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Logic.Analytics;
using Vantrel.Game.Logic.Playing;
using Vantrel.Game.Logic.Results;
using Vantrel.Game.Logic.Routers;
using Vantrel.Game.Model.Levels;
using Vantrel.Game.Model.Modes;
using Vantrel.Game.Model.Rules;
using Vantrel.Game.Session;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Connectors.Tutorial;

/// <summary>
/// The root of the tutorial: level 1 with nine items at fixed places and a hand, and without countdown, boosters or props.
/// </summary>
public sealed class GuideGameConnector : PlayConnector
{
    private const int TutorialLevel = 1;

    public required GuideSettings GuideSettings { get; set; }

    public UIPositionConversion UIPositionConversion { get; set; } = null!;

    /// <summary>The part of the canvas that lies under the dialogs.</summary>
    public Node HandParent { get; set; } = null!;

    protected override TrackerScene TrackedAs => TrackerScene.tutorial;

    protected override void Compose()
    {
        LevelId = TutorialLevel;
        Router = new OGUIRouter(Canvas, new GuideRoutes(this).Table());
        Runner.RegisterLogic(new GuideGameTrackLogic(Store, GameMixin.GameTimer, ObservableGameInteraction))
            .RegisterLogic(new VictoryRouterLogic(Router));
        ScriptableLogicManager.Register(Runner);
        Subscriptions.Add(ScriptableLogicManager.SubscribeCondition());
        var guide = new GuideLogic(GuideSettings, HandParent, position => UIPositionConversion.WordToUI(position, Canvas.Distance));
        Runner.RegisterLogic(guide)
            .RegisterLogic(new GameDataLogic(Store, GameMixin))
            .RegisterLogic(new StarsLogic())
            .RegisterLogic(new ComboLogic { FrozenChannel = ComboFrozenChannel })
            .RegisterLogic(new EventSendLogic());
        On<ToHome>(OnToHomeNext);
        On<GameUI.Play>(OnPlay);
    }

    protected override void LoadRootView()
    {
        Router.Push($"{GuideRoutes.Root}?Level={LevelId}");

        // The home scene usually fills the shown gold and level, but a new player has not been there yet. The lives dialog and its
        // store need both.
        Director.SyncData();
        UIStore.Player.SetMainLevel(LevelId);
    }

    protected override void OnSceneStart()
    {
        Runner.RegisterQueue.Execute(Subscriptions);
        Begin(LevelStart).Detach();
    }

    private async Task LevelStart()
    {
        Runner.ResetQueue.Execute();
        await Wait.NextFrame(Token);
        if (await PrepareGameAsync())
            GameStart();
    }

    protected override (IGame Game, IDisposable Owner) CreateGame()
    {
        var level = LevelFactory.CreateMainLevel(LevelId);
        new GameUI.Level(LevelId).Publish();
        var game = new GuideGame(level, Stage, ObjectContainer, GuideSettings.ObjectsRootReference);
        return (game, game);
    }

    private void GameStart()
    {
        Runner.BoosterPlayQueue.Execute(usage: default, Runner.GetGameCancellationToken()).Detach();
        Runner.StartQueue.Execute();
    }

    private void OnToHomeNext(ToHome message) => LeaveForHome(message.Stars);

    private void OnPlay(GameUI.Play play)
    {
        if (play.LevelId == LevelId)
            Begin(LevelRestart).Detach();
        else
            LevelNext();
    }

    private Task LevelRestart()
    {
        Runner.ResetQueue.Execute();
        GameStart();
        return Task.CompletedTask;
    }

    /// <summary>Goes on to the level scene. Nothing in the game uses it.</summary>
    private void LevelNext()
    {
        DisposeCurrentGame();
        LeaveAsync(SceneKeys.MainGame).Detach();
    }
}
