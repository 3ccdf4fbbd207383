using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients;

/// <summary>The rewarded client that all requests of a network share.</summary>
public abstract class SingleFullScreenClient : BaseFullscreenClient, ISingleFullScreenClient
{
    private readonly PendingLoads _loads = new("unitId is null");
    private IPluginAd? _pluginAd;

    public IPluginAd? GetPluginAd() => _pluginAd;

    public void SetLoadCallback(string unitId, ILoadCallback callback) => _loads.Add(unitId, callback);

    public void StopLoad(string unitId, ILoadCallback callback) => _loads.Remove(unitId, callback);

    /// <summary>The unit's next ad has watchers of its own.</summary>
    protected override List<IFullScreenCallback> WatchersAtEnd(string unitId) => Watchers.Take(unitId);

    protected sealed override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) =>
        _pluginAd = ToPluginAdImpl2(unitId, mediationAd);

    protected abstract IPluginAd ToPluginAdImpl2(string unitId, object mediationAd);

    protected override void OnAdLoadedImpl(string unitId, IPluginAd pluginAd) => _loads.Succeed(unitId, pluginAd);

    protected override void OnAdFailedToLoadImpl(string unitId, IAdErrorClient error) => _loads.Fail(unitId, error);
}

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
