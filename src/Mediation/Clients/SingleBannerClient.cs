using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients;

/// <summary>The banner client that all requests of a network share.</summary>
public class SingleBannerClient : BaseBannerClient, ISingleBannerClient
{
    private readonly PendingLoads _loads = new("unitId is null or empty.");

    public void SetLoadCallback(string unitId, ILoadCallback callback) => _loads.Add(unitId, callback);

    public void StopLoad(string unitId, ILoadCallback callback) => _loads.Remove(unitId, callback);

    protected override void OnAdLoadedImpl(string unitId, IPluginAd pluginAd) => _loads.Succeed(unitId, pluginAd);

    protected override void OnAdFailedToLoadImpl(string unitId, IAdErrorClient error) => _loads.Fail(unitId, error);

    /// <summary>A unit that was never shown has earned nothing, whatever it reports.</summary>
    protected override void OnAdPaidImpl(string unitId, AdValue adValue, ExtraParams? extraParams)
    {
        if (Watchers.Knows(unitId))
            base.OnAdPaidImpl(unitId, adValue, extraParams);
    }
}
