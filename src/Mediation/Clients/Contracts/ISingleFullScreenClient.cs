using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Clients.Contracts;

public interface ISingleFullScreenClient : ISingleClient, IWatchable<IFullScreenCallback>
{
    /// <summary>The record of the ad that was reported last, whichever unit it belongs to.</summary>
    IPluginAd? GetPluginAd();
}
