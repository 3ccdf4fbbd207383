using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Clients.Contracts;

public interface ISingleFullScreenClient : ISingleClient, IWatchable<IFullScreenCallback>
{
    /// <summary>The latest record of any unit.</summary>
    IPluginAd? GetPluginAd();
}
