namespace Vantrel.Game.Core.Utilities;

/// <summary>Switches in the player's preferences: 1 is on, and every other number is off.</summary>
public static class PreferencesUtility
{
    public static bool GetBoolValue(string key, bool defaultValue = false) =>
        ConvertIntToBool(Prefs.Default.GetInt(key, ConvertBoolToInt(defaultValue)));

    public static void SetBoolValue(string key, bool value) => Prefs.Default.SetInt(key, ConvertBoolToInt(value));

    public static int ConvertBoolToInt(bool value) => value ? 1 : 0;

    public static bool ConvertIntToBool(int value) => value == 1;
}
