/*
 * Loads the last entry of Requests first; if that fails, the group ends with ByPlatformLoadFailed
 * and no other tier is tried. Otherwise TryUpward loads at most one more tier and returns
 * whichever ad has the higher value. Mark records on the ad itself how far the upward try got.
 */
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Results;
using Vantrel.Mediation.Runtime.Tokens;
using static Vantrel.Mediation.Records.MaxAdImpressionType4CsMax;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Loads the lowest price tier, then makes one try at the lowest tier that is worth more than what it got.</summary>
public sealed class MaxCsRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
    : BasicGroupRequest(controllerLogic, requests, tokenSource)
{
    protected override async Task<GroupResult> StartGroupRequest() => await Load(Requests[^1]) is { } first
        ? GroupResult.WithSuccess(await TryUpward(first))
        : GroupResult.WithFailed(MediationError.ByPlatformLoadFailed);

    private async Task<IMediationAd> TryUpward(IMediationAd first)
    {
        if (IsCanceled)
            return Mark(first, NotUpwardBecauseTime);
        // Searches from the end of the list: with tiers valued 9, 5 and 3 before the last one, and
        // a first ad worth 4, it picks 5.
        var tier = Requests.SkipLast(1).LastOrDefault(tier => ReqParam.AdsGlobalConfig.TierValue(tier.SdkUnitId) > first.GetValue());
        if (tier is null)
            return Mark(first, NotUpwardBecauseValue);
        Mark(first, Upwarding);
        // After a cancel the first ad keeps the mark Upwarding, so UpwardFailure means a real
        // failure to load.
        if (await Load(tier) is not { } second)
            return IsCanceled ? first : Mark(first, UpwardFailure);
        Mark(second, UpwardSuccess);
        // On equal values the first ad wins.
        return second.GetValue() > first.GetValue() ? second : first;
    }

    private static IMediationAd Mark(IMediationAd ad, MaxAdImpressionType4CsMax type)
    {
        ad.ExtraData.MaxAdImpressionType4CsMax = type;
        return ad;
    }
}
