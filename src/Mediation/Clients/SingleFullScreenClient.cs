/*
 * Serves rewarded requests that share one client, with load results and show events kept apart.
 * Load callbacks wait in PendingLoads and get one result each, while the watchers of the base
 * class hear about the show until it closes or fails. Each reported ad is turned into a record by
 * the subclass, and the latest one is kept for GetPluginAd.
 */
using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients;

/// <summary>The rewarded client that all requests of a network share.</summary>
public abstract class SingleFullScreenClient : BaseFullscreenClient, ISingleFullScreenClient
{
    private readonly PendingLoads _loads = new("unitId is null");
    /// <summary>
    /// One field for all units, null until the first ad is converted.
    /// </summary>
    private IPluginAd? _pluginAd;

    public IPluginAd? GetPluginAd() => _pluginAd;

    public void SetLoadCallback(string unitId, ILoadCallback callback) => _loads.Add(unitId, callback);

    public void StopLoad(string unitId, ILoadCallback callback) => _loads.Remove(unitId, callback);

    /// <summary>The unit's next ad has watchers of its own.</summary>
    protected override List<IFullScreenCallback> WatchersAtEnd(string unitId) => Watchers.Take(unitId);

    /// <summary>
    /// Sealed so that a subclass can't skip storing the record; it supplies the conversion through
    /// ToPluginAdImpl2 instead. After a record for unit A and then one for unit B, GetPluginAd
    /// returns B's. If the conversion throws, the earlier record stays.
    /// </summary>
    protected sealed override IPluginAd ToPluginAdImpl(string unitId, object mediationAd) =>
        _pluginAd = ToPluginAdImpl2(unitId, mediationAd);

    protected abstract IPluginAd ToPluginAdImpl2(string unitId, object mediationAd);

    protected override void OnAdLoadedImpl(string unitId, IPluginAd pluginAd) => _loads.Succeed(unitId, pluginAd);

    protected override void OnAdFailedToLoadImpl(string unitId, IAdErrorClient error) => _loads.Fail(unitId, error);
}
