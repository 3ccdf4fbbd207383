/*
 * Ties each shared address to the type it is loaded as, so callers need neither the string nor the
 * cast. The properties keep nothing themselves: each read asks Assets.Require again with its
 * constant. Addresses without a property here are passed to the asset loader by their users, as
 * VibrationChannel does with VibratorAddress.
 */
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Switches;

namespace Vantrel.Game.Core;

/// <summary>The settings assets and templates that several scenes share, by address.</summary>
public static class CoreAssets
{
    /// <summary>
    /// An address must match the key its asset is stored under, since the compiler cannot check the
    /// string.
    /// </summary>
    public const string MainCameraAddress = "Anchors/MainCamera";
    public const string UICameraAddress = "Anchors/UICamera";
    public const string ComboProgressAddress = "Anchors/ComboProgress";
    public const string ExtraSlotTrailEndAddress = "Anchors/ExtraSlotTrailEnd";
    public const string ServiceProviderAddress = "Shared/ServiceProvider";
    public const string BoosterMixinAddress = "Shared/BoosterMixin";
    public const string LevelLayerActiveAddress = "Shared/LevelLayerActive";
    public const string NickNameAddress = "Channels/NickName";
    public const string MagicRaceAddress = "Channels/MagicRace";
    public const string RaceProgressAddress = "Channels/RaceProgress";
    public const string AdBreakActiveTaskAddress = "Tasks/AdBreakActive";
    public const string VibrationSwitchAddress = "Vibration/Switch";
    public const string VibratorAddress = "Vibration/Vibrator";
    public const string ForbiddenWordsAddress = "Data/ForbiddenWords";

    public const string FlyingCoin = "UI/FlyingCoin";
    public const string StarBurst = "UI/StarBurst";
    public const string PropsTip = "UI/PropsTip";

    /// <summary>
    /// Returns the anchor, not the camera. Its provider unsets it when disabled, so keep the anchor
    /// or subscribe to it rather than holding on to its Value.
    /// </summary>
    public static CameraAnchor MainCamera => Assets.Require<CameraAnchor>(MainCameraAddress);

    public static CameraAnchor UICamera => Assets.Require<CameraAnchor>(UICameraAddress);

    /// <summary>
    /// The anchor's value is a Node, so a reader can follow it as it moves.
    /// </summary>
    public static TransformAnchor ComboProgress => Assets.Require<TransformAnchor>(ComboProgressAddress);

    public static TransformAnchor ExtraSlotTrailEnd => Assets.Require<TransformAnchor>(ExtraSlotTrailEndAddress);

    public static ScriptableServiceProvider ServiceProvider => Assets.Require<ScriptableServiceProvider>(ServiceProviderAddress);

    /// <summary>Whether the player is in the group whose difficulty follows their results.</summary>
    public static BoolVariable LevelLayerActive => Assets.Require<BoolVariable>(LevelLayerActiveAddress);

    public static NickNameChannel NickName => Assets.Require<NickNameChannel>(NickNameAddress);

    public static MagicRaceChannel MagicRace => Assets.Require<MagicRaceChannel>(MagicRaceAddress);

    public static RaceProgressChannel RaceProgress => Assets.Require<RaceProgressChannel>(RaceProgressAddress);

    public static RemoteConfigActiveTask AdBreakActiveTask => Assets.Require<RemoteConfigActiveTask>(AdBreakActiveTaskAddress);

    /// <summary>
    /// VibrationChannel falls back to this switch and keeps it after the first read; while its
    /// Value is false, Raise sends no pulse.
    /// </summary>
    public static BoolReactiveChannel VibrationSwitch => Assets.Require<BoolReactiveChannel>(VibrationSwitchAddress);
}
