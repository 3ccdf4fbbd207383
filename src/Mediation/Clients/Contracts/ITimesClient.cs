using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>A client that was made for one request.</summary>
public interface ITimesClient : IAdClient, IAdBiddingEvent, IAdLoadEvent;

public interface IAdBiddingEvent
{
    event Action<IPluginAd>? OnAdBiddingSuccessEvent;

    event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
}

public interface IAdLoadEvent
{
    event Action<IPluginAd>? OnAdLoadedEvent;

    event Action<IAdErrorClient>? OnAdFailedToLoadEvent;
}

public interface IBannerClient : ITimesClient, IWatchable<IBannerCallback>;

public interface IFullScreenClient : ITimesClient, IWatchable<IFullScreenCallback>;
