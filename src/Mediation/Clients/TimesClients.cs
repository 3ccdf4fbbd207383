using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients;

/// <summary>An interstitial or rewarded client for one request. It reports the outcome of its load once.</summary>
public class TimesFullScreenClient : BaseFullscreenClient, IFullScreenClient
{
    public event Action<IPluginAd>? OnAdBiddingSuccessEvent;
    public event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
    public event Action<IPluginAd>? OnAdLoadedEvent;
    public event Action<IAdErrorClient>? OnAdFailedToLoadEvent;

    protected override void OnAdBiddingSuccessImpl(IPluginAd pluginAd) => OnAdBiddingSuccessEvent?.Invoke(pluginAd);

    protected override void OnAdBiddingFailureImpl(IAdErrorClient error) => OnAdBiddingFailureEvent?.Invoke(error);

    protected override void OnAdLoadedImpl(string unitId, IPluginAd pluginAd) => EndLoad(OnAdLoadedEvent, pluginAd);

    protected override void OnAdFailedToLoadImpl(string unitId, IAdErrorClient error) => EndLoad(OnAdFailedToLoadEvent, error);

    private void EndLoad<T>(Action<T>? subscribers, T outcome)
    {
        OnAdLoadedEvent = null;
        OnAdFailedToLoadEvent = null;
        subscribers?.Invoke(outcome);
    }
}

/// <summary>A full-screen client whose network reports revenue. In test builds its bid and its ad get the same random value.</summary>
public sealed class RevenueTimesFullScreenClient : TimesFullScreenClient
{
    private readonly double _randomValue = RevenuePluginAd.DrawRandomValue();

    protected override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) =>
        new RevenuePluginAd(mediationAd) { RandomValue = _randomValue };
}

/// <summary>A banner client for one request. It reports the outcome of its bid once, and that of its load once.</summary>
public class TimesBannerClient : BaseBannerClient, IBannerClient
{
    public event Action<IPluginAd>? OnAdBiddingSuccessEvent;
    public event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
    public event Action<IPluginAd>? OnAdLoadedEvent;
    public event Action<IAdErrorClient>? OnAdFailedToLoadEvent;

    protected override void OnAdBiddingSuccessImpl(IPluginAd pluginAd) => EndBidding(OnAdBiddingSuccessEvent, pluginAd);

    protected override void OnAdBiddingFailureImpl(IAdErrorClient error) => EndBidding(OnAdBiddingFailureEvent, error);

    private void EndBidding<T>(Action<T>? subscribers, T outcome)
    {
        OnAdBiddingSuccessEvent = null;
        OnAdBiddingFailureEvent = null;
        subscribers?.Invoke(outcome);
    }

    protected override void OnAdLoadedImpl(string unitId, IPluginAd pluginAd) => EndLoad(OnAdLoadedEvent, pluginAd);

    protected override void OnAdFailedToLoadImpl(string unitId, IAdErrorClient error) => EndLoad(OnAdFailedToLoadEvent, error);

    private void EndLoad<T>(Action<T>? subscribers, T outcome)
    {
        OnAdLoadedEvent = null;
        OnAdFailedToLoadEvent = null;
        subscribers?.Invoke(outcome);
    }
}

/// <summary>A banner client whose network reports revenue. In test builds its bid and its ad get the same random value.</summary>
public sealed class RevenueTimesBannerClient : TimesBannerClient
{
    private readonly double _randomValue = RevenuePluginAd.DrawRandomValue();

    protected override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) =>
        new RevenuePluginAd(mediationAd) { RandomValue = _randomValue };
}
