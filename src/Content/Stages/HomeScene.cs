using Vantrel.Content.Effects;
using Vantrel.Content.Views;
using Vantrel.Content.Views.Events;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Debugging;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Home;
using Vantrel.Game.Home.Entry;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Launch;
using Vantrel.Game.LevelScene;
using Vantrel.Game.Logic;
using Vantrel.Game.Screens.HomePage;
using Vantrel.Game.Session;

namespace Vantrel.Content.Stages;

/// <summary>The scene between levels. All its flows share one dependency scope, which lies above its canvases.</summary>
public static class HomeScene
{
    /// <summary>The home screen opened without the loading scene, for developers to look at. The game itself never opens it.</summary>
    public const string Alone = "Scenes/HomeUI";

    public static void Register()
    {
        Assets.Register(HomeAssets.IsSceneLeavingAddress, () => new BoolVariable());
        Assets.Register(HomeAssets.BonusRewardsCommandAddress, () => new ScriptableCommand());
        Assets.Register(HomeAssets.HatDoneAddress, () => new ScriptableEvent());
        Scenes.Register(SceneKeys.Home, root => Build(root, new DependencyScope()));
        Scenes.Register(Alone, BuildAlone);
    }

    private static void BuildAlone(Node root)
    {
        // No loading scene has run, and this scene's scope registers only the home screen's own flows, so the rest is set up here.
        Support.Init();
        Program.Main();
        Build(root, new HomeUISceneDependencyManager());
    }

    private static void Build(Node root, DependencyScope scope)
    {
        // This comes first, so that it writes a level skipped by the debug ball into the profile before the entrances read it there.
        new Node("Debug", root).Add(new HomeDebugController());
        var connector = AddConnector(root);
        connector.MagicRaceController = connector.Node.Add(new MagicRaceController
        {
            Connector = connector,
            MagicRaceChannel = CoreAssets.MagicRace,
            MagicRaceRewardsCommand = EventViews.RaceBonus,
        });
        var home = new Node("Home", root).Add(scope).Node;
        home.UICamera();
        home.SceneBackground(flowIcons: true);
        connector.Canvas = home.RootCanvas();
        AddWayToLevel(home, connector.Canvas);
        root.Music("MusicHome");
    }

    private static HomeConnector AddConnector(Node root) => new Node("Connector", root).Add(new HomeConnector
    {
        ServiceProvider = CoreAssets.ServiceProvider,
        MagnetCommand = LevelAssets.MagnetCommand,
        StopwatchCommand = LevelAssets.StopwatchCommand,
        GoldPurchaseCommand = LevelAssets.GoldPurchaseCommand,
        BonusRewardsCommand = HomeAssets.BonusRewardsCommand,
        NickNameChannel = CoreAssets.NickName,
    });

    private static void AddWayToLevel(Node home, Canvas canvas)
    {
        var cover = new Node("Transition", home);
        var animator = TransitionCover.Build(cover);
        cover.Add(new TransitionView { Animator = animator });
        var transition = cover.Add(new TransitionController());
        var play = new Node("LevelPlay", home).Add(new HomeLevelPlayController
        {
            Canvas = canvas,
            ServiceProvider = CoreAssets.ServiceProvider,
            BoosterMixin = BoosterMixin.Shared,
            IsSceneLeaving = HomeAssets.IsSceneLeaving,
            Transition = new Transition(animator),
        });
        play.SceneLeaveEvent.Bind(transition.OnSceneLeave);
        play.SceneStayEvent.Bind(transition.OnSceneStay);
        play.SceneStayEvent.Bind(() => canvas.Node.GetBelow<HomeView>()?.EnableInteract());
    }
}
