using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Requests.Groups;

namespace Vantrel.Mediation.Reporting;

/// <summary>The Admob tiers just above and below a bid. The bidding network reports no revenue, so it is estimated from them.</summary>
public sealed record PriceNeighbours(PlatformMedium Own, PlatformMedium? Higher, PlatformMedium? Lower)
{
    /// <summary>None unless the ad is a bid under one of the price-ladder modes.</summary>
    public static PriceNeighbours? OfBid(IMediationAd ad)
    {
        if (ad.AdParam.Platform != Platform.Facebook || !ad.ReqParam.Controller.Concurrent.IsCsV10Plus())
            return null;
        var own = ad.AdParam.Medium;
        var mediums = ad.ReqParam.Controller.Mediums;
        // A configuration without the Adx switch compares only with the tiers that were really asked.
        var rivals = ad.ReqParam.AdsGlobalConfig.AdxSwitch == AdxSwitch.NONE
            ? ad.GetRequest().GetGroupRequest()?.GetRequests().Select(source => source.Medium) ?? []
            : mediums;
        var keys = rivals.Where(medium => medium.Platform == Platform.Admob).Append(own).Select(medium => medium.Key).ToHashSet();
        var (higher, lower) = GroupCore.FindFbValueScope([.. mediums.Where(medium => keys.Contains(medium.Key))], ad);
        return new PriceNeighbours(own, higher, lower);
    }

    public double EstimateECpm() => (Higher?.ExtraData.ECpm ?? -1d, Lower?.ExtraData.ECpm ?? -1d) switch
    {
        ( > 0 and var higher, > 0 and var lower) => (lower * 0.75 + higher) * 0.5,
        ( > 0 and var higher, < 0) => higher * 0.5,
        ( < 0, > 0 and var lower) => lower * 2.125,
        _ => Math.Max(0, Own.ExtraData.ECpm),
    };
}
