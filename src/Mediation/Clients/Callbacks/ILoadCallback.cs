using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients.Callbacks;

/// <summary>Waits for the next load result of a shared unit.</summary>
public interface ILoadCallback
{
    void OnLoadSuccess(IPluginAd pluginAd);
    void OnLoadFailed(IAdErrorClient error);
}
