/*
 * Builds the logic managers of the main game and the guide game, and registers two storages for
 * pass times and difficulty groups. Each manager holds registers, and each register wraps one
 * logic whose channels come from LevelAssets and CoreAssets. The small factory methods make new
 * logics for each manager, so the two managers share channels but no logic objects. The difficulty
 * part also depends on a timing flag that MainGameManager creates and passes down.
 */
using Vantrel.Game.Boosters.Tips;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Logic;
using Vantrel.Game.Logic.Analytics;
using Vantrel.Game.Logic.Difficulty;
using Vantrel.Game.Logic.Phases;
using Vantrel.Game.Logic.Playing;
using Vantrel.Game.Logic.Tapping;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Content.Configuration;

/// <summary>The logics that the level scene and the tutorial take from settings, in the order in which they run.</summary>
public static class LevelLogics
{
    public const string MainGame = "Logics/MainGame";
    public const string GuideGame = "Logics/GuideGame";

    public static void Register()
    {
        Assets.Register(MainGame, MainGameManager);
        // The guide takes the input, tray and rules logics, and leaves out hints, time annotations
        // and difficulty.
        Assets.Register(GuideGame, () => new ScriptableLogicManager { Registers = [Input(), Tray(), Rules()] });
        Assets.Register(
            "Storages/LevelsAveragePassTime", () => new LevelsAveragePassTimeStorage { StorageKey = "Storage_LevelsAveragePassTime" });
        Assets.Register(
            "Storages/DynamicDifficultyGroup", () => new DynamicDifficultyGroupStorage { StorageKey = "Storage_DynamicDifficultyGroup" });
    }

    private static ScriptableLogicManager MainGameManager()
    {
        // The range condition below and the pass-time rule in ByPassTime must hold this same
        // channel. With one channel each, neither would see what the other does with it.
        var isTimed = Assets.Adopt(new BoolReactiveChannel());
        return new()
        {
            Registers =
            [
                Input(),
                Always(new ScriptableFrameTimeAnnotationLogic { ServiceProvider = CoreAssets.ServiceProvider }),
                Tray(),
                Hint(),
                Rules(),
                Always(new ScriptableLoadingTimeAnnotationLogic { ServiceProvider = CoreAssets.ServiceProvider }),
                Difficulty(isTimed),
            ],
            Conditions =
            [
                Assets.Adopt(new RangeIntCondition
                {
                    IntReactiveChannel = LevelAssets.Level,
                    BoolReactiveChannel = isTimed,
                    Min = 2,
                    Max = 9,
                }),
            ],
        };
    }

    /// <summary>
    /// Wraps a logic in a register without a condition, in contrast to the ConditionalRegister of
    /// Difficulty. Both the logic and its register are adopted, since neither has an address in
    /// Assets.
    /// </summary>
    private static ScriptableRegister Always(ScriptableLogic logic) =>
        Assets.Adopt(new ScriptableRegister { ScriptableLogic = Assets.Adopt(logic) });

    private static ScriptableRegister Input() => Always(new ScriptableInputLogic
    {
        InputChannel = LevelAssets.Input,
        MainCameraAnchor = CoreAssets.MainCamera,
        GameInteractionObserver = LevelAssets.InteractionObserver,
    });

    private static ScriptableRegister Tray() => Always(new ScriptableAssetsLoadLogic { AssetReferences = ["Models/Tray"] });

    private static ScriptableRegister Hint() => Always(new ScriptableCollectTipsLogic
    {
        ReactiveCollectableSet = Assets.Adopt(new ReactiveCollectableSet()),
        ObservableGameInteraction = LevelAssets.Interaction,
    });

    private static ScriptableRegister Rules() => Always(new ScriptableMainGameLogic
    {
        ObservableGameInteraction = LevelAssets.Interaction,
        MainVibration = LevelAssets.MainVibration,
    });

    /// <summary>
    /// Both slices lie over LevelLayerGroupStorage.Shared, the object that LevelLayerTask also gets
    /// in LoadingSettings, so the measured average, the chosen group and the loading task meet in
    /// one storage.
    /// </summary>
    private static ConditionalRegister Difficulty(BoolReactiveChannel isTimed) => Assets.Adopt(new ConditionalRegister
    {
        // Reading the value once is enough: this runs with the first level scene, and loading has decided by then whether the player
        // takes part in the difficulty groups.
        Condition = Assets.Adopt(new BoolReactiveChannel { InitialValue = CoreAssets.LevelLayerActive.Value }),
        ScriptableLogic = Assets.Adopt(new ScriptableLevelLayerLogic
        {
            LevelLayerRule = Assets.Adopt(new GroupByAveragePassTimeRule
            {
                Rule = ByPassTime(isTimed),
                Storage = Assets.Adopt(new AveragePassTimeSlice(LevelLayerGroupStorage.Shared)),
            }),
            LevelChannel = LevelAssets.Level,
            Storage = Assets.Adopt(new GroupSlice(LevelLayerGroupStorage.Shared)),
        }),
    });

    /// <summary>
    /// The groups must cover the times without a gap: each minimum repeats the maximum before it,
    /// and the last group is open upwards. An average of 40 lies between 35 and 50 and so means
    /// Middle. CheckLevel is one above the Max of 9 in MainGameManager's range condition, so change
    /// the two together.
    /// </summary>
    private static GroupByAveragePassTime ByPassTime(BoolReactiveChannel isTimed) => new()
    {
        LevelTime = new FloatReference { Variable = LevelAssets.GameTime },
        RecordableChannel = isTimed,
        CheckLevel = 10,
        AveragePassTimeGroups =
        [
            new(LevelLayer.Top, 0, 25), new(LevelLayer.High, 25, 35), new(LevelLayer.Middle, 35, 50), new(LevelLayer.Normal, 50, 70),
            new(LevelLayer.Base, 70, UnlimitedMaximum: true),
        ],
    };
}
