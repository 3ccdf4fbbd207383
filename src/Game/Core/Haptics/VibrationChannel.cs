using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Core.Haptics;

/// <summary>A vibration that is felt only while the player's switch is on.</summary>
public abstract class VibrationChannel : SettingsAsset
{
    /// <summary>By default the shared one.</summary>
    public ScriptableVibrator ScriptableVibrator { get => field ??= Assets.Require<ScriptableVibrator>(CoreAssets.VibratorAddress); set; }

    /// <summary>By default the switch of the settings screen.</summary>
    public BoolReactiveChannel EnableChannel { get => field ??= CoreAssets.VibrationSwitch; set; }

    public abstract void Raise();
}
