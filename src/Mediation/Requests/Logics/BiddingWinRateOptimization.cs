using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>
/// Holds back the creatives of bids, and has the best bid fetch its own only when it can still win against
/// the Admob and Applovin ads of the same load. The decision waits for seven seconds at most.
/// </summary>
public sealed class BiddingWinRateOptimization : ILogicExt
{
    private const float WaitForAllBidsSeconds = 3;
    private const float WaitForRivalsSeconds = 4;

    private readonly RequestParameter _reqParam;
    private readonly List<IMediationAd> _successBiddingAds = [];
    private readonly HashSet<IMediationAd> _told = [];
    private readonly List<AdParameter> _loadingRivals;
    private double _bestRivalValue = -1;
    private int _biddingCount;
    private Phase _phase;

    public BiddingWinRateOptimization(RequestParameter reqParam, IReadOnlyList<AdParameter> sources)
    {
        _reqParam = reqParam;
        _biddingCount = sources.Count(IsBidder);
        _loadingRivals = [.. sources.Where(IsRival)];
        RunTimer().Detach();
    }

    private enum Phase { WaitingForBids, WaitingForRivals, Overdue }

    private static bool IsBidder(AdParameter source) => source.Platform == Platform.Facebook;

    private static bool IsRival(AdParameter source) => source.Platform is Platform.Admob or Platform.Applovin;

    private async Task RunTimer()
    {
        await MediationWaits.RealSeconds(WaitForAllBidsSeconds);
        _phase = Phase.WaitingForRivals;
        TryNotifyWhetherToLoadAdCreative();
        await MediationWaits.RealSeconds(WaitForRivalsSeconds);
        _phase = Phase.Overdue;
        TryNotifyWhetherToLoadAdCreative();
    }

    public void Watch(IGroupRequest group)
    {
        group.OnSingleRequestEvent += HoldCreativeBack;
        group.OnSingleBiddingSuccessEvent += bid => OnBidAnswered(bid.AdParam, bid);
        group.OnSingleBiddingFailureEvent += (request, _) => OnBidAnswered(request.AdParam, null);
        group.OnSingleLoadedEvent += ad => OnLoadEnded(ad.AdParam, ad);
        group.OnSingleFailToLoadEvent += (request, _) => OnLoadEnded(request.AdParam, null);
    }

    private static void HoldCreativeBack(IRequest request)
    {
        if (IsBidder(request.AdParam) && request is IProxyClient proxy)
            proxy.GetProxyClient()?.SetInterceptAdCreativeRequest(request.AdParam.ReqSdkUnitId, true);
    }

    private void OnBidAnswered(AdParameter source, IMediationAd? bid)
    {
        if (!IsBidder(source))
            return;
        if (bid is null)
            _biddingCount--;
        else
            _successBiddingAds.Add(bid);
        TryNotifyWhetherToLoadAdCreative();
    }

    private void OnLoadEnded(AdParameter source, IMediationAd? ad)
    {
        if (!IsRival(source))
            return;
        _bestRivalValue = Math.Max(_bestRivalValue, ad?.Value ?? -1);
        _loadingRivals.Remove(source);
        TryNotifyWhetherToLoadAdCreative();
    }

    private void TryNotifyWhetherToLoadAdCreative()
    {
        if (_successBiddingAds.MaxBy(bid => bid.Value) is not { } best || _told.Contains(best) || !best.IsInterceptAdCreativeRequest())
            return;
        foreach (var loser in _successBiddingAds.Where(bid => bid != best).ToArray())
            Tell(loser, null);
        if (_phase == Phase.WaitingForBids && _biddingCount != _successBiddingAds.Count)
            return;

        if (best.Value <= _bestRivalValue)
            Tell(best, null);
        else if (_phase == Phase.Overdue)
            Tell(best, RequestFacebookCreativeReason.AfterWaiting);
        else if (_loadingRivals.All(rival => best.Value > Promise(rival)))
            Tell(best, RequestFacebookCreativeReason.WinBeforeWaiting);
    }

    // What a rival that is still loading may bring. Applovin may have been asked for the floor price at least.
    private double Promise(AdParameter rival) => rival.Platform == Platform.Applovin ? Math.Max(rival.ECpm, _reqParam.FloorPrice) : rival.ECpm;

    /// <summary>A bid is told once; without a reason it is told to give its creative up.</summary>
    private void Tell(IMediationAd bid, RequestFacebookCreativeReason? fetchBecause)
    {
        if (!_told.Add(bid))
            return;
        if (fetchBecause is { } reason)
            bid.NotifyLoadAdCreative(reason);
        else
            bid.NotifyNotLoadAdCreative();
    }
}
