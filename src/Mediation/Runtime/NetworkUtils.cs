namespace Vantrel.Mediation.Runtime;

/// <summary>The network's state, also in the words of the configuration server.</summary>
public static class NetworkUtils
{
    public static bool NetAvailable() => Network.IsReachable;

    public static string GetNetworkStatus() => Network.Reachability switch
    {
        Reachability.NotReachable => "None",
        Reachability.CarrierNetwork => "Mobile",
        Reachability.LocalNetwork => "WIFI",
        _ => "Unknown",
    };
}
