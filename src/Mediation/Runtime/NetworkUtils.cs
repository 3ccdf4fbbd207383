namespace Vantrel.Mediation.Runtime;

/// <summary>The network's state, also in the words of the configuration server.</summary>
public static class NetworkUtils
{
    private static readonly HostLocal<Reachability> _reachability = new(() => Reachability.LocalNetwork);

    /// <summary>House ads need no connection, so only tests change this.</summary>
    public static Reachability Reachability
    {
        get => _reachability.Value;
        set => _reachability.Value = value;
    }

    public static bool NetAvailable() => Reachability != Reachability.NotReachable;

    public static string GetNetworkStatus() => Reachability switch
    {
        Reachability.NotReachable => "None",
        Reachability.CarrierNetwork => "Mobile",
        Reachability.LocalNetwork => "WIFI",
        _ => "Unknown",
    };
}

public enum Reachability { NotReachable, CarrierNetwork, LocalNetwork }
