namespace Vantrel.Mediation.Configuration;

/// <summary>A controller's strategy. Any other number is served as <see cref="BiddingNonBidding"/>.</summary>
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
