using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>
/// Loads price tiers one at a time: starts where recent fills point, climbs while that brings better ads,
/// and for rewarded ads steps down to get a second one. The tiers are listed from the top down.
/// </summary>
public abstract class BaseCsMaxV5PlusRequest(
    IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource, int maxUpwardTimes)
    : BasicGroupRequest(controllerLogic, requests, tokenSource)
{
    private const int RememberedFills = 3;

    private readonly List<AdParameter> _requestedAdParams = [];
    private int _loadedCount;

    protected event Action? OnUpwardSuccessEvent;

    /// <summary>The lowest tier.</summary>
    protected AdParameter DefaultAdParameter => Requests[^1];

    protected override async Task<GroupResult> StartGroupRequest()
    {
        var ad = await SendRequest(await FindFirstRequestAdParameter()) ?? await SendRequest(DefaultAdParameter);
        if (ad is null)
            return GroupResult.WithFailed(MediationError.ByPlatformLoadFailed);
        return GroupResult.WithSuccess(IsCanceled ? ad : await StartDownwardTask(await StartUpwardTask(ad)));
    }

    protected abstract Task<AdParameter> FindFirstRequestAdParameter();

    /// <summary>The tier of the most valuable recent fill, or else the lowest.</summary>
    protected async Task<AdParameter> FindOptimizedAdParameter()
    {
        var fills = await DatabaseHandler.SInstance.QueryLatestNFillRecordWithPlatformDescAsync(
            ReqParam.Style, RememberedFills, Platform.Applovin);
        return fills.SelectMany(fill => Requests.Where(tier => tier.SdkUnitId == fill.UnitId)).FirstOrDefault() ?? DefaultAdParameter;
    }

    private async Task<IMediationAd> StartUpwardTask(IMediationAd ad)
    {
        for (var steps = 0; steps < maxUpwardTimes && !IsCanceled && FindUpwardTier(ad) is { } tier; steps++)
        {
            if (await SendRequest(tier) is not { } higher || higher.GetValue() <= ad.GetValue())
                break;
            ad = higher;
            OnUpwardSuccessEvent?.Invoke();
        }

        return ad;
    }

    private AdParameter? FindUpwardTier(IMediationAd ad) => Requests.Reverse()
        .SkipWhile(tier => tier.SdkUnitId != ad.AdParam.SdkUnitId)
        .Skip(1)
        .FirstOrDefault(tier => ReqParam.AdsGlobalConfig.TierValue(tier.SdkUnitId) > ad.GetValue());

    private async Task<IMediationAd> StartDownwardTask(IMediationAd ad)
    {
        if (ReqParam.Style != ADStyle.Reward)
            return ad;
        var top = Utils.MinBy(_requestedAdParams, tier => tier.AdStep);
        var distance = 0;
        foreach (var tier in Requests.SkipWhile(tier => tier != top).Skip(1).TakeWhile(_ => _loadedCount <= 1))
        {
            tier.DownwardTimes = ++distance;
            if (await SendRequest(tier) is { } lower && lower.GetValue() > ad.GetValue())
                ad = lower;
        }

        return ad;
    }

    /// <summary>A tier that this load has already asked gives no ad.</summary>
    private async Task<IMediationAd?> SendRequest(AdParameter tier)
    {
        if (_requestedAdParams.Contains(tier))
            return null;
        _requestedAdParams.Add(tier);
        tier.RequestType = Tag(tier);
        var ad = await Load(tier);
        if (ad is not null)
            _loadedCount++;
        return ad;
    }

    // The first digit tells how the search began (0 lowest tier, 1 remembered tier, 2 lowest after the remembered one failed,
    // 3 stepping down), the second how far along that line the request is.
    private string Tag(AdParameter tier) => _requestedAdParams switch
    {
        _ when tier.DownwardTimes > 0 => $"3_{tier.DownwardTimes}",
        [var first, ..] when first == DefaultAdParameter => $"0_{_requestedAdParams.Count - 1}",
        [_, var second, ..] when second == DefaultAdParameter => $"2_{_requestedAdParams.Count - 2}",
        _ => $"1_{_requestedAdParams.Count - 1}",
    };
}
