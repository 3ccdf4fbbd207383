using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Persistence;

namespace Vantrel.Mediation.Monitoring;

/// <summary>The ad monitor's mode. Test builds keep it across runs, and a change takes effect without a restart.</summary>
public static class AdMonitorHelper
{
    private static readonly HostLocal<AdMonitorMode> _adMonitorMode = new(AdPrefs.GetAdMonitorMode);

    public static AdMonitorMode AdMonitorMode
    {
        get => _adMonitorMode.Value;
        set => AdPrefs.SetAdMonitorMode(_adMonitorMode.Value = value);
    }

    public static bool IsMonitorAdOn() =>
        CorvaneMediation.Instance.TestModeOrNot() && AdMonitorMode is AdMonitorMode.PrefabAd or AdMonitorMode.NormalAd;

    public static bool UsePrefabAd() => CorvaneMediation.Instance.TestModeOrNot() && AdMonitorMode == AdMonitorMode.PrefabAd;
}

public enum AdMonitorMode
{
    None,

    /// <summary>Simulated ads under the monitor configuration.</summary>
    PrefabAd,

    /// <summary>The plug-in's ads under the monitor configuration.</summary>
    NormalAd,
}
