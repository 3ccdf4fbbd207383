/*
 * Announces the end of a bid through one of two events, with the ad's record or the error.
 */
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients.Callbacks;

public interface IAdBiddingEvent
{
    event Action<IPluginAd>? OnAdBiddingSuccessEvent;

    event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
}
