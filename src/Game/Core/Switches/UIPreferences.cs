using Vantrel.Game.Core.Audio;
using static Vantrel.Game.Core.Switches.PreferencesUtility;

namespace Vantrel.Game.Core.Switches;

/// <summary>The player's small choices and one-time flags, kept in the preferences.</summary>
public static class UIPreferences
{
    public const string VibratorKey = "Game.VibratorEnable";

    private const string MagnetKey = "Game.MagnetSelected";
    private const string StopwatchKey = "Game.StopwatchSelected";
    private const string RaceRefusedKey = "Game.MagicRace.Refused";
    private const string HatHasTipKey = "Game.MagicHat.HasTip";
    private const string HatNeedsTipKey = "Game.MagicHat.NeedTip";
    private const string GuidePrefix = "props_";
    private const string ChestNewPrefix = "props_chest_";

    /// <summary>The one sound switch of the settings screen, which turns all four kinds of audio on or off.</summary>
    public static bool MusicEnable
    {
        get => Sounder.Instance.GetEnable(AudioType.BackGroundMusic);
        set
        {
            AudioType[] types = [AudioType.MusicEffect, AudioType.SoundEffect, AudioType.BackGroundSound, AudioType.BackGroundMusic];
            foreach (var type in types)
                Sounder.Instance.SetEnable(type, value);
        }
    }

    public static bool VibratorEnable
    {
        get => GetBoolValue(VibratorKey, true);
        set
        {
            SetBoolValue(VibratorKey, value);

            // The vibration channel reads the preference only when it is loaded, so it has to be told of the change.
            if (Assets.Exists(CoreAssets.VibrationSwitchAddress))
                CoreAssets.VibrationSwitch.Value = value;
        }
    }

    public static bool MagnetSelected { get => GetBoolValue(MagnetKey); set => SetBoolValue(MagnetKey, value); }

    public static bool StopwatchSelected { get => GetBoolValue(StopwatchKey); set => SetBoolValue(StopwatchKey, value); }

    public static bool MagicRaceRefused { get => GetBoolValue(RaceRefusedKey); set => SetBoolValue(RaceRefusedKey, value); }

    public static bool WizardHatHasTip { get => GetBoolValue(HatHasTipKey); set => SetBoolValue(HatHasTipKey, value); }

    public static bool NeedTipWizardHat { get => GetBoolValue(HatNeedsTipKey); set => SetBoolValue(HatNeedsTipKey, value); }

    /// <summary>True once the prop's guide was shown.</summary>
    public static bool GetPropsGuideState(string name) => GetBoolValue(GuidePrefix + name);

    public static void SetPropsGuideState(string name, bool state) => SetBoolValue(GuidePrefix + name, state);

    public static bool GetPropsChestNewState(string name) => GetBoolValue(ChestNewPrefix + name);

    public static void SetPropsChestNewState(string name, bool state) => SetBoolValue(ChestNewPrefix + name, state);
}

/// <summary>Switches in the player's preferences: 1 is on, and every other number is off.</summary>
public static class PreferencesUtility
{
    public static bool GetBoolValue(string key, bool defaultValue = false) =>
        ConvertIntToBool(Prefs.Default.GetInt(key, ConvertBoolToInt(defaultValue)));

    public static void SetBoolValue(string key, bool value) => Prefs.Default.SetInt(key, ConvertBoolToInt(value));

    public static int ConvertBoolToInt(bool value) => value ? 1 : 0;

    public static bool ConvertIntToBool(int value) => value == 1;
}
