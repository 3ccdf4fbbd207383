namespace Vantrel.Mediation.Persistence;

public enum AdMonitorMode
{
    None,

    /// <summary>Simulated ads under the monitor configuration.</summary>
    PrefabAd,

    /// <summary>The plug-in's ads under the monitor configuration.</summary>
    NormalAd,
}
