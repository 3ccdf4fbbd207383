using Vantrel.Game.Core.Switches;

namespace Vantrel.Game.Core.Audio;

/// <summary>The stored switch and volume of each kind of audio.</summary>
public static class AudioPreferences
{
    /// <summary>The scale at which a kind plays at 0 dB.</summary>
    public const float DefaultVolumeScale = 0.8f;

    public static float GetVolumeScale(AudioType type) => Prefs.Default.GetFloat($"Audio.{type}.VolumeScale", DefaultVolumeScale);

    public static void SetVolumeScale(AudioType type, float scale) => Prefs.Default.SetFloat($"Audio.{type}.VolumeScale", scale);

    public static bool GetEnable(AudioType type) => PreferencesUtility.GetBoolValue($"Audio.{type}.Enable", true);

    public static void SetEnable(AudioType type, bool enable) => PreferencesUtility.SetBoolValue($"Audio.{type}.Enable", enable);
}
