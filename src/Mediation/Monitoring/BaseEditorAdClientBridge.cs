/*
 * Acts out bids, loads and payments from configured test values and feeds the outcomes to the ad
 * client's callbacks. ConfigParams must come first for a unit, since the values are looked up by
 * unit id. A subclass overrides the LoadAd that fits it and can run Load, which bids first for
 * Facebook and then loads the creative. With interception on, Load stops before the creative, and
 * NotifyLoadAdCreative or NotifyNotLoadAdCreative carries the request on.
 */
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Monitoring;

/// <summary>Simulates the plug-in for one ad client. While the ad monitor is on, each source acts out its six test values.</summary>
public abstract class BaseEditorAdClientBridge(BaseAdClient adClient) : IAdClientBridge
{

    protected static readonly SimpleErrorClient NoView = SimpleErrorClient.Local("Monitor game object is null");

    private readonly Dictionary<string, MediumExtras> _paramMapping = [];
    private bool _isInterceptAdCreativeRequest;

    public bool AdClientCreated => true;

    protected BaseAdClient AdClient => adClient;

    public void ConfigParams(AdParameter adParam) => _paramMapping[adParam.ReqSdkUnitId] = adParam.Medium.ExtraData;

    /// <summary>
    /// Throws KeyNotFoundException for a unit that ConfigParams has not seen. A second ConfigParams
    /// for the same unit replaces the first.
    /// </summary>
    protected SingleMediumLoadMonitor MonitorData(string unitId) => SingleMediumLoadMonitor.Of(_paramMapping[unitId]);

    private float GetECpm(string unitId) => MonitorData(unitId).ECpm;

    /// <summary>
    /// The cast drops any fraction of the product.
    /// </summary>
    private long GetPaid(string unitId) => (long)(GetECpm(unitId) * AdValue.MicrosPerECpm);

    public virtual void LoadAd(string unitId, ADSize adSize, ADPosition position) => throw new NotSupportedException();

    public virtual void LoadAd(string unitId) => throw new NotSupportedException();

    protected async Task Load(string unitId)
    {
        if (adClient.Platform == Platform.Facebook && !await Bid(unitId))
            return;
        // Read after the bid, so a client that switches interception on inside OnAdBiddingSuccess
        // still stops the creative.
        if (!_isInterceptAdCreativeRequest)
            await LoadCreative(unitId);
    }

    private async Task<bool> Bid(string unitId)
    {
        var source = MonitorData(unitId);
        await MediationWaits.RealSeconds(source.BiddingLoadTime);
        if (source.BiddingSuccess)
        {
            adClient.OnAdBiddingSuccess(unitId, CreatePluginAd(unitId));
            return true;
        }

        var error = SimpleErrorClient.Local("Monitor biddingMonitorSuccess : false");
        adClient.OnAdBiddingFailure(unitId, error);
        // A lost bid also ends the load, so the client hears of both failures, and Load returns
        // without a creative.
        adClient.OnAdFailedToLoad(unitId, error);
        return false;
    }

    private async Task LoadCreative(string unitId)
    {
        var source = MonitorData(unitId);
        await MediationWaits.RealSeconds(source.LoadTime);
        // On success Keep is called first, so a subclass can store the ad even while the monitor
        // is on. The monitor then lets the load succeed even if Keep gives false; without it,
        // false becomes a NoView failure.
        if (!source.Success)
            adClient.OnAdFailedToLoad(unitId, SimpleErrorClient.Local("Monitor loadSuccess : false"));
        else if (Keep(unitId) || CorvaneMediation.IsMonitorAdOn())
            adClient.OnAdLoaded(unitId, CreatePluginAd(unitId));
        else
            adClient.OnAdFailedToLoad(unitId, NoView);
    }

    /// <summary>Keeps a loaded ad for its show; false when there is nothing to show it with.</summary>
    protected abstract bool Keep(string unitId);

    /// <summary>
    /// Only these three platforms get an ad that carries the eCPM; the others share one empty
    /// instance.
    /// </summary>
    private IPluginAd CreatePluginAd(string unitId) => adClient.Platform is Platform.Facebook or Platform.Applovin or Platform.Adx
        ? new RevenuePluginAd(GetECpm(unitId))
        : EmptyPluginAd.Instance;

    protected void ReportPaid(string unitId) => adClient.OnAdPaid(unitId, GetPaid(unitId), AdValue.Dollars, null);

    public abstract bool IsReady(string unitId);

    public abstract void Show(string unitId);

    public abstract void Hide(string unitId);

    public abstract void Destroy(string unitId);

    public void SetExtraParameter(string unitId, string key, string? value) { }

    public void NotifyWin(string unitId) { }

    /// <summary>
    /// One flag serves the whole bridge; the unit id plays no part.
    /// </summary>
    public void SetInterceptAdCreativeRequest(string unitId, bool isIntercept) => _isInterceptAdCreativeRequest = isIntercept;

    public bool IsInterceptAdCreativeRequest(string unitId) => _isInterceptAdCreativeRequest;

    public void NotifyLoadAdCreative(string unitId) => LoadCreative(unitId).Detach();

    public void NotifyNotLoadAdCreative(string unitId) =>
        adClient.OnAdFailedToLoad(unitId, SimpleErrorClient.Local("Monitor NotifyNotLoadAdCreative"));
}
