/*
 * Registers two on/off channels for the magic tiles and the settings of the slot machine's reveal,
 * and offers each through a property that looks it up by address. The properties therefore depend
 * on Register having run. The slot settings join the symbols of SlotMachineView, the shared sounds
 * and the durations from Timing into one asset.
 */
using Vantrel.Content.Sounds.Recipes;
using Vantrel.Content.Views.InLevel;
using Vantrel.Game.Boosters.Tiles;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Model.MagicTiles;
using static Vantrel.Content.Boosters.ShowParts;

namespace Vantrel.Content.Boosters;

/// <summary>The switches of the magic tiles, and the slot machine's reveal.</summary>
public static class TileSettings
{
    private const string ActiveAddress = "Channels/MagicTilesActive";
    private const string SlotActiveAddress = "Channels/MagicSlotActive";
    private const string SlotAddress = "Boosters/SlotSettings";

    public static BoolReactiveChannel Active => Assets.Require<BoolReactiveChannel>(ActiveAddress);
    public static BoolReactiveChannel SlotActive => Assets.Require<BoolReactiveChannel>(SlotActiveAddress);
    public static SlotSettings Slot => Assets.Require<SlotSettings>(SlotAddress);

    public static void Register()
    {
        // Both channels start as true, so tiles and slot count as active until something sets them
        // otherwise.
        Assets.Register(ActiveAddress, () => new BoolReactiveChannel { InitialValue = true });
        Assets.Register(SlotActiveAddress, () => new BoolReactiveChannel { InitialValue = true });
        // Each symbol's award number is its index in SlotMachineView.Symbols, starting at 0, so
        // reordering that list renumbers the awards. The null tile is added last with NoAward,
        // which gives a draw without a prize a target too.
        Assets.Register(SlotAddress, () => new SlotSettings
        {
            SlotAsset = SlotMachineView.Address,
            SlotElementHitParticleReference = "Effects/SymbolHit",
            SlotTargets =
            [
                .. SlotMachineView.Symbols.Select((name, symbol) => new SlotTarget(name, symbol)),
                new(MagicTileConfig.NullTileName, SlotTarget.NoAward),
            ],
            SlotAnimationSettings = Timing(),
            SlotEnterAudioReference = Sound("MachineIn"),
            SlotElementAppearsAudioReference = Sound("SymbolsAppear"),
            SlotElementMoveAudioReference = Sound("Swish"),
            SlotElementDisappearAudioReference = Sound("SymbolHit"),
        });
    }

    /// <summary>
    /// The spin is tied to the length of the reel sound plus 0.2 s, so it follows when that sound
    /// changes. The move curve is at 0.667 when 0.8 of its span has passed, so the last fifth
    /// covers the final third.
    /// </summary>
    private static SlotAnimationSettings Timing() => new()
    {
        SlotSpinDuration = BoosterSounds.ReelSeconds + 0.2f,
        SlotElementStayDuration = 0.2f,
        SlotNoAwardsStayDuration = 0.4f,
        SlotMoveDuration = 0.5f,
        SlotMoveInterval = 0.1f,
        SlotReverseMoveDistance = 0.8f,
        SlotElementMoveCurve = new((0, 0), (0.8f, 0.667f, Ease.InQuad), (1, 1)),
        SlotElementsZoomInSizeDelta = new(250),
        SlotElementsZoomInDuration = 0.25f,
        SlotElementsZoomOutSizeDelta = new(90),
        SlotElementsZoomOutDuration = 0.1f,
        SlotElementsFadeOutDuration = 0.1f,
    };
}
