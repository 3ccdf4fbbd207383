/*
 * Decides whether a Facebook bid fetches its creative, by weighing the best bid against the Admob
 * and Applovin ads of the load. The constructor counts bidders and rivals and starts the timer.
 * After that, bid answers, ended rival loads and phase changes update the shared state and call
 * TryNotifyWhetherToLoadAdCreative, which either answers or leaves the matter open for the next
 * call. BiddingAdDelegate keeps an answer from being given twice.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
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
    private readonly List<BiddingAdDelegate> _successBiddingAds = [];
    private readonly List<AdParameter> _loadingRivals;
    private double _bestRivalValue = -1;
    /// <summary>
    /// Bidders that have not failed: with three bidders and one failure it drops to 2, and two bids
    /// in hand complete the round.
    /// </summary>
    private int _biddingCount;
    private Phase _phase;

    public BiddingWinRateOptimization(BaseLogic logic)
    {
        var sources = logic.GetAdParameterList();
        _reqParam = logic.ReqParam;
        _biddingCount = sources.Count(IsBidder);
        _loadingRivals = [.. sources.Where(IsRival)];
        // Comes last because the timer's decisions read the fields set above; the seven seconds
        // count from here, not from the first request.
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

    public void OnSingleAdRequest(IRequest request)
    {
        if (IsBidder(request.AdParam) && request is IProxyClient proxy)
            proxy.GetProxyClient()?.SetInterceptAdCreativeRequest(request.AdParam.ReqSdkUnitId, true);
    }

    public void OnSingleAdBiddingSuccess(IMediationAd ad) => OnBidAnswered(ad.AdParam, ad);

    public void OnSingleAdBiddingFailure(IRequest request, IAdErrorClient errorClient) => OnBidAnswered(request.AdParam, null);

    private void OnBidAnswered(AdParameter source, IMediationAd? bid)
    {
        if (!IsBidder(source))
            return;
        if (bid is null)
            _biddingCount--;
        else
            _successBiddingAds.Add(new BiddingAdDelegate(bid));
        TryNotifyWhetherToLoadAdCreative();
    }

    public void OnSingleAdLoaded(IMediationAd ad) => OnLoadEnded(ad.AdParam, ad);

    public void OnSingleAdFailToLoad(IRequest request, IAdErrorClient errorClient) => OnLoadEnded(request.AdParam, null);

    private void OnLoadEnded(AdParameter source, IMediationAd? ad)
    {
        if (!IsRival(source))
            return;
        // A failed load counts as -1 and leaves the best value as it is, but it still takes the
        // rival off the waiting list.
        _bestRivalValue = Math.Max(_bestRivalValue, ad?.GetValue() ?? -1);
        _loadingRivals.Remove(source);
        TryNotifyWhetherToLoadAdCreative();
    }

    private void TryNotifyWhetherToLoadAdCreative()
    {
        var best = _successBiddingAds.MaxBy(bid => bid.MediationAd.GetValue());
        if (best is null || best.IsNotified || !best.MediationAd.IsInterceptAdCreativeRequest())
            return;
        // A bid below another in hand cannot win any more, so it is turned down without waiting
        // for the missing bids.
        foreach (var loser in _successBiddingAds.FindAll(bid => bid != best))
            loser.TryNotifyNotLoadAdCreative();
        if (_phase == Phase.WaitingForBids && _biddingCount != _successBiddingAds.Count)
            return;

        // A tie goes to the rival. Say the bid is worth 5, Admob is loading at 4 and Applovin at 3
        // with a floor of 6: 5 is not above 6, so no answer is given yet. If Applovin then fails,
        // 5 beats 4 and the creative is fetched. With no rival loading, All is true at once.
        var value = best.MediationAd.GetValue();
        if (value <= _bestRivalValue)
            best.TryNotifyNotLoadAdCreative();
        else if (_phase == Phase.Overdue)
            best.TryNotifyLoadAdCreative(RequestFacebookCreativeReason.AfterWaiting);
        else if (_loadingRivals.All(rival => value > Promise(rival)))
            best.TryNotifyLoadAdCreative(RequestFacebookCreativeReason.WinBeforeWaiting);
    }

    // A rival that is still loading is expected to bring its configured price, and Applovin at least the floor price.
    private double Promise(AdParameter rival) =>
        rival.Platform == Platform.Applovin ? Math.Max(rival.ECpm, _reqParam.FloorPrice) : rival.ECpm;
}

/// <summary>One successful bid. It is told once whether to fetch its creative, and that is final.</summary>
internal sealed class BiddingAdDelegate(IMediationAd mediationAd)
{
    public IMediationAd MediationAd => mediationAd;

    public bool IsNotified { get; private set; }

    public void TryNotifyLoadAdCreative(RequestFacebookCreativeReason reason) => TellOnce(() => mediationAd.NotifyLoadAdCreative(reason));

    public void TryNotifyNotLoadAdCreative() => TellOnce(mediationAd.NotifyNotLoadAdCreative);

    private void TellOnce(Action tell)
    {
        if (IsNotified)
            return;
        // Set before the call, so that a call back into this object during tell finds it already
        // answered.
        IsNotified = true;
        tell();
    }
}
