namespace Vantrel.Mediation.Configuration;

/// <summary>A controller's strategy. <see cref="CsMaxV6"/> and any other number are served as <see cref="BiddingNonBidding"/>.</summary>
public enum ConcurrentMode
{
    BiddingNonBidding = 1024,
    CsMax = 1025,
    CsV10 = 1026,
    CsV11 = 1028,
    CsMaxV5 = 1030,
    CsMaxV6 = 1031,
    CsMaxV7 = 1032,
    Parallel = 1033,
}

public static class ConcurrentModeExtensions
{
    /// <summary>Whether the mode has the Admob price ladder, the dynamic floor and held-back bids.</summary>
    public static bool IsCsV10Plus(this ConcurrentMode mode) => mode is ConcurrentMode.CsV10 or ConcurrentMode.CsV11;
}
