/*
 * Keeps small flags and levels in key-value stores, so that they outlive a run. Most go to the
 * mediation's own store, which is opened by name at each access, but the monitor mode lies in the
 * default store and counts only in test mode. The key strings are the link to what is already
 * stored: a changed one makes the old value unreachable.
 */
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Monitoring;

namespace Vantrel.Mediation.Persistence;

/// <summary>The few values that the mediation keeps across runs.</summary>
public static class AdPrefs
{
    /// <summary>
    /// GetCsLevel gives this when nothing is stored for the key, so it must stay outside the range
    /// of real levels.
    /// </summary>
    public const int NoCsLevel = -1;

    private const string FirstOpen = "first_open";
    private const string FirstOpenTime = "first_open_time";
    private const string ConfigStatisticSent = "ad_config";
    private const string CsLevel = "cs_level_";
    private const string CsPreferFlag = "prefer_flag_";
    private const string DebuggerAdMonitor = "lib_m_debugger_ad_monitor";

    private static Prefs PluginStore => Prefs.Open("mediation_prefs");

    /// <summary>
    /// A missing entry reads as true, so this holds until SetNotFirstOpen is called.
    /// </summary>
    public static bool IsFirstOpen() => PluginStore.GetBool(FirstOpen, true);

    public static void SetNotFirstOpen() => PluginStore.SetBool(FirstOpen, false);

    public static void SetFirstOpenTime(long firstOpenTime) => PluginStore.SetLong(FirstOpenTime, firstOpenTime);

    public static bool AdConfigStatisticalHasSend() => PluginStore.GetBool(ConfigStatisticSent);

    public static void SetAdConfigStatisticalSend() => PluginStore.SetBool(ConfigStatisticSent, true);

    public static int GetCsLevel(string key) => PluginStore.GetInt(CsLevel + key, NoCsLevel);

    public static void UpdateCsLevel(string key, int adLevel) => PluginStore.SetInt(CsLevel + key, adLevel);

    public static string GetCsPreferFlagWithLevel(string key) => PluginStore.GetText(CsPreferFlag + key);

    public static void UpdateCsPreferFlagWithLevel(string key, string flag) => PluginStore.SetText(CsPreferFlag + key, flag);

    /// <summary>A shipped build ignores what a test build has left behind.</summary>
    public static AdMonitorMode GetAdMonitorMode() =>
        CorvaneMediation.Instance.TestModeOrNot() ? (AdMonitorMode)Prefs.Default.GetInt(DebuggerAdMonitor) : AdMonitorMode.None;

    /// <summary>
    /// Outside test mode the call does nothing, and the stored mode stays as it was.
    /// </summary>
    public static void SetAdMonitorMode(AdMonitorMode monitorMode)
    {
        if (CorvaneMediation.Instance.TestModeOrNot())
            Prefs.Default.SetInt(DebuggerAdMonitor, (int)monitorMode);
    }
}
