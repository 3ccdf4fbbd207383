/*
 * Announces the end of a load through one of two events, with the ad's record or the error.
 */
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients.Callbacks;

public interface IAdLoadEvent
{
    event Action<IPluginAd>? OnAdLoadedEvent;

    event Action<IAdErrorClient>? OnAdFailedToLoadEvent;
}
