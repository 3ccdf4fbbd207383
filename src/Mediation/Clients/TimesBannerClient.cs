/*
 * Turns the reports on one request into events for its subscribers. Bid and load each have a pair
 * of events, and the first outcome of a pair clears both of them before its subscribers are
 * called. The pairs are independent, so load subscribers outlive the end of the bid. Outcomes are
 * not stored, which means subscribing has to come before the request is started.
 */
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients;

/// <summary>A banner client for one request. It reports the outcome of its bid once, and that of its load once.</summary>
public class TimesBannerClient : BaseBannerClient, IBannerClient
{
    public event Action<IPluginAd>? OnAdBiddingSuccessEvent;
    public event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
    public event Action<IPluginAd>? OnAdLoadedEvent;
    public event Action<IAdErrorClient>? OnAdFailedToLoadEvent;

    protected override void OnAdBiddingSuccessImpl(IPluginAd pluginAd) => EndBidding(OnAdBiddingSuccessEvent, pluginAd);

    protected override void OnAdBiddingFailureImpl(IAdErrorClient error) => EndBidding(OnAdBiddingFailureEvent, error);

    /// <summary>
    /// The subscribers come in as an argument, read before the fields are cleared; delegates are
    /// immutable, so clearing doesn't empty this copy. Invoking last keeps a report raised by a
    /// handler from reaching the same subscribers twice. For example, a success followed by a
    /// failure finds OnAdBiddingFailureEvent null, and the second call does nothing.
    /// </summary>
    private void EndBidding<T>(Action<T>? subscribers, T outcome)
    {
        OnAdBiddingSuccessEvent = null;
        OnAdBiddingFailureEvent = null;
        subscribers?.Invoke(outcome);
    }

    protected override void OnAdLoadedImpl(string unitId, IPluginAd pluginAd) => EndLoad(OnAdLoadedEvent, pluginAd);

    protected override void OnAdFailedToLoadImpl(string unitId, IAdErrorClient error) => EndLoad(OnAdFailedToLoadEvent, error);

    /// <summary>
    /// Works as EndBidding does, on the load pair only; with no subscribers the outcome is dropped.
    /// </summary>
    private void EndLoad<T>(Action<T>? subscribers, T outcome)
    {
        OnAdLoadedEvent = null;
        OnAdFailedToLoadEvent = null;
        subscribers?.Invoke(outcome);
    }
}
