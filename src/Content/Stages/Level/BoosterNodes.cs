/*
 * Wires the boosters into a level whose stage is already built. AddTo fills the connector's
 * booster settings first, then its magic tiles, then a Skills node with the artist and one
 * presenter for each skill effect. The parts get their effects, broker and publisher from
 * SkillSettings, and their cameras and parent layers from the stage.
 */
using Vantrel.Content.Boosters;
using Vantrel.Game.Boosters.Skills;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Game.Boosters.Visuals;
using Vantrel.Game.Connectors;
using Vantrel.Game.Core;

namespace Vantrel.Content.Stages.Level;

/// <summary>The level scene's share of the boosters: their settings, the magic tiles, and the presenters of the skills.</summary>
internal static class BoosterNodes
{
    public static void AddTo(LevelStage stage, MainGameConnector connector)
    {
        // The main camera's own mask leaves out the top effect layer, so without this overlay
        // nothing on that layer would be drawn over the board.
        stage.MainCamera.AddOverlay(stage.TopEffectCamera);
        connector.Boosters = new(
            stage.TopEffectCamera.Node,
            HatShow.Settings,
            HatShow.GroupBSettings,
            HatShow.FirstForm,
            SaucerShow.Settings,
            StopwatchShow.Loading);
        connector.MagicTilesBehaviour = AddMagicTiles(stage);
        var skills = new Node("Skills", stage.Root);
        // Each presenter gets a node of its own under Skills, named after its type. The artist is
        // handed the finished list, so a presenter for a new skill has to be added in Presenters
        // to reach it.
        connector.VisualEffectsArtist = skills.Add(new VisualEffectsArtist
        {
            VisualEffectMessageBroker = SkillSettings.Get<VisualEffectMessageBroker>(),
            VisualEffectPresenters = [.. Presenters(stage).Select(presenter => new Node(presenter.GetType().Name, skills).Add(presenter))],
            CameraShake = SkillSettings.Get<CameraShakeEffect>(),
        });
        skills.Add(new BoxAdderTileListener { Publisher = SkillSettings.Get<MagicTileEffectMessagePublisher>() });
        // The game is passed as a function and read from the connector at each call, so this line
        // does not need the game to exist yet.
        skills.Add(new GameHaltWatcher { Game = () => connector.Game, Channel = FrostShow.Halted });
    }

    private static MagicTilesBehaviour AddMagicTiles(LevelStage stage) => new Node("MagicTiles", stage.Root).Add(new MagicTilesBehaviour
    {
        ActiveChannel = TileSettings.Active,
        SlotActiveChannel = TileSettings.SlotActive,
        SlotSettings = TileSettings.Slot,
        SlotTransform = stage.Flights,
        ObjectContainer = stage.ObjectContainer,
        UIPositionConversion = stage.PositionConversion,
        MagicTileEffectMessagePublisher = SkillSettings.Get<MagicTileEffectMessagePublisher>(),
    });

    /// <summary>
    /// The cameras follow from where an effect plays: freezing time uses the UI camera in both
    /// roles, fire the main camera in both, and the box cleaner takes one of each. The box adder's
    /// trail finds its end through the anchor that ExtraSlotButton puts on its well.
    /// </summary>
    private static VisualEffectPresenter[] Presenters(LevelStage stage) =>
    [
        new LightingPresenter { LightningEffect = SkillSettings.Get<LightningEffect>() },
        new FreezeTimePresenter
        {
            FreezeTimeEffectLoading = SkillSettings.Get<FreezeTimeEffectLoading>(),
            BaseCamera = stage.UICamera,
            TopCamera = stage.UICamera,
            Parent = stage.Flights,
        },
        new WindUpPresenter { Effect = SkillSettings.Get<WindUpEffect>() },
        new FirePresenter
        {
            FireEffect = SkillSettings.Get<FireEffect>(),
            CameraAsset = SkillModels.FireCameraAddress,
            BaseCamera = stage.MainCamera,
            MainCamera = stage.MainCamera,
        },
        new BoxAdderPresenter
        {
            Effect = SkillSettings.Get<BoxAdderEffect>(),
            TrailEndTransformAnchor = CoreAssets.ExtraSlotTrailEnd,
            UICamera = stage.UICamera,
        },
        new BoxCleanerPresenter
        {
            Effect = SkillSettings.Get<BoxCleanerEffect>(),
            BaseCamera = stage.UICamera,
            MainCamera = stage.MainCamera,
        },
        new VibratorPresenter { OneShotVibrationChannel = ShowParts.Pulse() },
    ];
}
