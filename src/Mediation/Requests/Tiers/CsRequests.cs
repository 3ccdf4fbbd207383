using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Runtime;
using static Vantrel.Mediation.Records.MaxAdImpressionType4CsMax;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>A parallel group that asks only three tiers of a price ladder, and lets their outcome vote on which three come next.</summary>
public sealed class CsRequest : ParallaxRequest
{
    private readonly CsConfProvider.Conf _csConf;

    public CsRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, Platform csPlatform, CancelToken? tokenSource)
        : base(controllerLogic, requests, tokenSource)
    {
        _csConf = CsConfProvider.GenerateCsConf(ReqParam, requests, csPlatform);
        OverriderRequests(_csConf.SelectedRequests);
        var core = AbsCsLevelUpdateCore.Create(_csConf);
        OnSingleLoadedEvent += core.NotifyAdLoadSuccess;
        OnSingleFailToLoadEvent += (request, _) => core.NotifyAdLoadFailure(request.AdParam);
    }

    public CsConfProvider.Conf GetCsConf() => _csConf;
}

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
        var tier = Requests.SkipLast(1).LastOrDefault(tier => ReqParam.AdsGlobalConfig.TierValue(tier.SdkUnitId) > first.GetValue());
        if (tier is null)
            return Mark(first, NotUpwardBecauseValue);
        Mark(first, Upwarding);
        if (await Load(tier) is not { } second)
            return IsCanceled ? first : Mark(first, UpwardFailure);
        Mark(second, UpwardSuccess);
        return second.GetValue() > first.GetValue() ? second : first;
    }

    private static IMediationAd Mark(IMediationAd ad, MaxAdImpressionType4CsMax type)
    {
        ad.ExtraData.MaxAdImpressionType4CsMax = type;
        return ad;
    }
}

/// <summary>Climbs one tier a load, and starts from the lowest until a climb has paid off once in this run.</summary>
public sealed class CsMaxV5Request : BaseCsMaxV5PlusRequest
{
    private static readonly HostLocal<HashSet<ADStyle>> _climbedFormats = new(() => []);

    public CsMaxV5Request(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
        : base(controllerLogic, requests, tokenSource, maxUpwardTimes: 1) =>
        OnUpwardSuccessEvent += () => _climbedFormats.Value.Add(ReqParam.Style);

    private bool FirstRequest4AdStyle => !_climbedFormats.Value.Contains(ReqParam.Style);

    protected override Task<AdParameter> FindFirstRequestAdParameter() =>
        FirstRequest4AdStyle ? Task.FromResult(DefaultAdParameter) : FindOptimizedAdParameter();
}

/// <summary>Always starts at the remembered tier, and climbs without a limit.</summary>
public sealed class CsMaxV7Request(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
    : BaseCsMaxV5PlusRequest(controllerLogic, requests, tokenSource, maxUpwardTimes: int.MaxValue)
{
    protected override Task<AdParameter> FindFirstRequestAdParameter() => FindOptimizedAdParameter();
}
