/*
 * Passes one request's outcomes from the base class's hooks on to events. The bidding hooks raise
 * their event on every call, whereas both load hooks go through EndLoad, which lets only the first
 * outcome reach the subscribers. Subscribe before the load can end, because an outcome that finds
 * no subscriber is dropped.
 */
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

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
        // Both events are emptied before the call, so a second outcome, even one raised inside a
        // subscriber, no longer reaches these subscribers. The parameter still holds them, since
        // delegates are immutable.
        OnAdLoadedEvent = null;
        OnAdFailedToLoadEvent = null;
        subscribers?.Invoke(outcome);
    }
}
