/*
 * Registers what the celebrations look up by address: event channels, the table of pack unlocks,
 * templates and the scene for a new pack. Register hands over builders, so a template is built
 * when it is asked for and not here. The pack scene relies on two of these entries, the pack item
 * channel and the unlock table, and combines them with the last game record to find the pack to
 * show. Register therefore has to run before any of these addresses is used.
 */
using Vantrel.Content.Views.Figures;
using Vantrel.Game.Core;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Celebrations;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Screens.PackItems;

namespace Vantrel.Content.Views.Home.Celebrations;

/// <summary>The celebrations' templates, channels and data, and the scene that holds a new pack's models.</summary>
public static class CelebrationCatalog
{
    public const string Stars = "Celebrations/Stars";
    public const string StarsOpen = "Celebrations/StarsOpen";
    public const string LevelChest = "Celebrations/LevelChest";
    public const string LevelOpen = "Celebrations/LevelOpen";
    public const string PackUnlock = "Celebrations/PackUnlock";
    public const string PackOpen = "Celebrations/PackOpen";
    public const string PigBank = "Celebrations/PigBank";
    public const string PigBankOpen = "Celebrations/PigBankOpen";
    public const string RaceProgress = "Celebrations/RaceProgress";
    public const string NewChest = "Celebrations/NewChest";
    public const string PackScene = "Scenes/PackOpen";

    public static void Register()
    {
        RegisterChannels();
        Assets.Register(PackUnlockLevelData.Address, ReadUnlockLevels);
        Assets.RegisterTemplate(Stars, StarsTemplate.Build);
        Assets.RegisterTemplate(StarsOpen, ChestOpenTemplate.BuildStars);
        Assets.RegisterTemplate(LevelChest, GainTemplates.BuildLevelChest);
        Assets.RegisterTemplate(LevelOpen, ChestOpenTemplate.BuildLevel);
        Assets.RegisterTemplate(PackUnlock, GainTemplates.BuildPackUnlock);
        Assets.RegisterTemplate(PackOpen, PackOpenTemplate.Build);
        Assets.RegisterTemplate(PigBank, GainTemplates.BuildPigBank);
        // Wraps an existing dialog instead of building a new one, so "Views/PigBankDialog" must be
        // registered by the time this is opened.
        Assets.RegisterTemplate(PigBankOpen, root => Assets.Instantiate("Views/PigBankDialog", root.AsCelebration()));
        Assets.RegisterTemplate(RaceProgress, GainTemplates.BuildRaceProgress);
        Assets.RegisterTemplate(NewChest, NewChestTemplate.Build);
        Scenes.Register(PackScene, BuildPackScene);
    }

    /// <summary>
    /// The listed channels are plain events without data. The pack items have a channel type of
    /// their own and are registered separately. A new plain event needs only its address in the
    /// list.
    /// </summary>
    private static void RegisterChannels()
    {
        string[] events =
        [
            CelebrationAssets.RaceDoneAddress, CelebrationAssets.PackTapToOpenAddress, CelebrationAssets.PackTapToContinueAddress,
            CelebrationAssets.StarChestUpdatedAddress, CelebrationAssets.LevelChestUpdatedAddress,
        ];
        foreach (var address in events)
            Assets.Register(address, () => new ScriptableEvent());
        Assets.Register(CelebrationAssets.PackItemsAddress, () => new PackItemChannel());
    }

    /// <summary>
    /// Reads the levels from the table that really unlocks the packs, so that the pack bar cannot promise a different level.
    /// </summary>
    private static PackUnlockLevelData ReadUnlockLevels() => new()
    {
        UnlockLevels =
        [
            .. Database.Resolve<LevelData>().LevelConfigs
                .Where(row => row.UnpackId > 0)
                .Select(row => new PackUnlock(row.UnpackId, row.LevelId)),
        ],
    };

    /// <summary>
    /// Sets up the stage, a camera for it and the updater that connects both to the channel, then
    /// chooses the pack.
    /// </summary>
    private static void BuildPackScene(Node root)
    {
        var stage = root.PackStage();
        root.Add(new PackItemUpdater
        {
            Channel = CelebrationAssets.PackItems,
            ModelTransforms = stage.Holders,
            RenderCamera = new Node("Camera", root).Add(new Camera { Layers = LayerMask.Of(Layer.NewPack) }),
            ScreenDistance = PackStages.Distance,
        });

        // Taken from the last game record, so the won game has to be recorded before this scene is
        // built.
        var wonLevel = new GameRecordGateway().GetLastGameRecord().LevelId;
        var unlocks = Assets.Require<PackUnlockLevelData>(PackUnlockLevelData.Address).UnlockLevels;
        // The level must match exactly: after level 12, a pack that unlocks at 12 is found, but
        // one that unlocks at 11 is not. If several packs share the level, the first in the table
        // is taken.
        stage.PackId = unlocks.FirstOrDefault(pack => pack.UnlockLevel == wonLevel).Id;
    }
}
