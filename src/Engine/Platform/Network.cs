namespace Vantrel.Engine.Platform;

public enum Reachability { NotReachable, CarrierNetwork, LocalNetwork }

/// <summary>The game needs no network, so there always seems to be one unless a test takes it away.</summary>
public static class Network
{
    private static readonly HostLocal<Reachability> _reachability = new(() => Reachability.LocalNetwork);

    public static Reachability Reachability
    {
        get => _reachability.Value;
        set => _reachability.Value = value;
    }

    public static bool IsReachable => Reachability != Reachability.NotReachable;
}
