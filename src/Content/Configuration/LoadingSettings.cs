/*
 * Registers the loading tasks under the addresses declared here, along with the local experiment
 * that picks level data. The tasks are told by address which tables to use, while the storage and
 * the layer condition are passed as objects shared with the level logics. The experiment reaches
 * its task through an event, so the two are tied together in LevelTuningConfig.
 */
using Vantrel.Game.Core;
using Vantrel.Game.Core.Switches;
using Vantrel.Game.Launch.Tasks;
using Vantrel.Game.Model.Layers;

namespace Vantrel.Content.Configuration;

/// <summary>The loading tasks that are assets, and the experiment that is applied while loading.</summary>
public static class LoadingSettings
{
    public const string ConfigureServices = "Tasks/ConfigureServices";
    public const string LevelLayer = "Tasks/LevelLayer";
    public const string MagicHat = "Tasks/MagicHat";
    public const string EasterEggs = "Tasks/EasterEggs";
    public const string LevelTuning = "LocalConfigs/LevelTuning";

    public static void Register()
    {
        Assets.Register(ConfigureServices, () => new ConfigureServicesTask { ServiceProvider = CoreAssets.ServiceProvider });
        Assets.Register(LevelLayer, () => new LevelLayerTask
        {
            Condition = CoreAssets.LevelLayerActive,
            LevelLayerGroupStorage = LevelLayerGroupStorage.Shared,
        });
        Assets.Register(EasterEggs, () => new EsterEggsTask
        {
            DefalutEntityData = "Data/EntityData",
            EsterEggsEntityData = "Data/EntityDataEasterEggs",
        });
        Assets.Register(MagicHat, () => new MagicHatTask
        {
            ExpEntityData = "Data/MagicTilesData",
            Exp14GroupALevelData = "Data/LevelDataRefactor",
            Exp14GroupBLevelData = "Data/LevelDataRefactorB",
        });
        Assets.Register(LevelTuning, LevelTuningConfig);
    }

    /// <summary>
    /// Groups A and B raise the same event, which calls RegisterExpData on the magic hat task. The
    /// event therefore doesn't tell the groups apart. MagicHat must be registered when this factory
    /// runs, because Require looks it up at once.
    /// </summary>
    private static ScriptableLocalConfig LevelTuningConfig()
    {
        var registerTables = new GameEvent();
        registerTables.Bind(Assets.Require<MagicHatTask>(MagicHat).RegisterExpData);
        return new()
        {
            ConfigKey = "levelTuning_exp_14",
            ControlChannels = [new("A", ActiveEvent: registerTables), new("B", ActiveEvent: registerTables)],
        };
    }
}
