/*
 * Registers the main level scene with two assets that it uses itself, and builds it from a
 * connector and a stage. Build makes the connector first, with the parts that Connector() can take
 * from the asset registry, and then copies in the canvas, object container and transition that
 * LevelStage has made. Register only hands over builders, so the assets that Connector() requires
 * have to be registered by the time the scene is built, not when Register runs.
 */
using Vantrel.Content.Configuration;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Screens.Playing;
using Vantrel.Game.Session;

namespace Vantrel.Content.Stages.Level;

/// <summary>The scene of every level but the first: its connector, and the stage that it plays on.</summary>
public static class MainGameScene
{
    /// <summary>How far from the middle of the box items are dropped, so that none lands on a wall.</summary>
    public const float DropWidth = 3;
    /// <summary>
    /// With the middle of the play box at Z 3.6, drops reach from 0.1 to 7.1, inside the end walls
    /// as they are first placed, at -1.8 and 7.6. Across, 3 stays 1.1 short of the side walls at
    /// 4.1.
    /// </summary>
    public const float DropLength = 3.5f;

    private const string RepeatModel = "Channels/RepeatModel";
    private const string RootView = "Shared/GameUiRoot";

    public static void Register()
    {
        Assets.Register(RepeatModel, () => new BoolReactiveChannel());
        Assets.Register(RootView, () => new StringVariableReference
        {
            BoolVariable = Assets.Adopt(new BoolReactiveChannel()),
            ConstantValue = "MainGame",
            VariableValue = "MainGame",
        });
        Scenes.Register(SceneKeys.MainGame, Build);
    }

    private static void Build(Node root)
    {
        var connector = new Node("Connector", root).Add(Connector());
        var stage = LevelStage.Build(root, isTutorial: false);
        // Connector() leaves these three unset, because the stage that owns them is built after
        // the connector.
        connector.Canvas = stage.Canvas;
        connector.ObjectContainer = stage.ObjectContainer;
        connector.Transition = stage.Transition;
        BoosterNodes.AddTo(stage, connector);
        connector.Node.Add(new MainViewController());
    }

    private static MainGameConnector Connector() => new()
    {
        ScriptableLogicManager = Assets.Require<ScriptableLogicManager>(LevelLogics.MainGame),
        GameTime = LevelAssets.GameTime,
        ObservableGameInteraction = LevelAssets.Interaction,
        ComboFrozenChannel = LevelAssets.ComboFrozen,
        BuildAreaMaxWidth = DropWidth,
        BuildAreaMaxLength = DropLength,
        BoosterMixin = BoosterMixin.Shared,
        ServiceProvider = CoreAssets.ServiceProvider,
        RepeatModelChannel = Assets.Require<BoolReactiveChannel>(RepeatModel),
        GameUiRootVariable = Assets.Require<StringVariableReference>(RootView),
        RemoteConfigActiveTasks = [CoreAssets.AdBreakActiveTask],
        Commands = new(
            LevelAssets.MagnifierCommand, LevelAssets.AgitatorCommand, LevelAssets.BoxAdderCommand, LevelAssets.MagnetCommand,
            LevelAssets.StopwatchCommand, LevelAssets.GoldPurchaseCommand, LevelAssets.GoldReviveCommand, LevelAssets.ReviveCommand),
    };
}
