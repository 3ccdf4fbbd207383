/*
 * Runs full-screen and banner loads on clients that requests share. SingleRequest fixes the order,
 * callback first and then Load, while the subclasses supply the client call and wrap the delivered
 * plugin ad. Success goes from OnLoadSuccess to OnSuccess, and failure goes through OnFailed,
 * which also calls StopLoad on the client.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>A request on a shared client. The unit's next load result answers every request that waits for it.</summary>
public abstract class SingleRequest(ISingleClient client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : BaseRequest(client, req, adp, tokenSource), ILoadCallback
{
    private readonly ISingleClient _client = client;

    protected sealed override void RequestImpl()
    {
        // The callback must be in place before Load, or a result delivered within that call would
        // miss this request.
        _client.SetLoadCallback(UnitId, this);
        Load();
    }

    protected abstract void Load();

    public abstract void OnLoadSuccess(IPluginAd pluginAd);

    public void OnLoadFailed(IAdErrorClient error) => OnFailed(error);

    /// <summary>
    /// Sealed, so a subclass cannot drop the StopLoad call; a failure raised through OnFailed
    /// elsewhere than in OnLoadFailed passes here too.
    /// </summary>
    protected sealed override void OnFailed(IAdErrorClient error)
    {
        _client.StopLoad(UnitId, this);
        base.OnFailed(error);
    }
}

/// <summary>Loads a rewarded ad through its network's shared client.</summary>
public sealed class SingleFullScreenRequest(ISingleFullScreenClient client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : SingleRequest(client, req, adp, tokenSource)
{
    private readonly ISingleFullScreenClient _client = client;

    protected override void Load() => _client.LoadAd(UnitId);

    /// <summary>
    /// The cast makes RevenuePluginAd a precondition for full-screen clients; banners instead have
    /// their plugin ad transformed.
    /// </summary>
    public override void OnLoadSuccess(IPluginAd pluginAd) => OnSuccess(new SingleFullScreenAd(this, _client, (RevenuePluginAd)pluginAd));

    /// <summary>
    /// Readiness is checked for this unit before the held ad is fetched, since GetPluginAd takes no
    /// unit id.
    /// </summary>
    protected override IMediationAd? TryGenerateAd() =>
        _client.IsReady(UnitId) && _client.GetPluginAd() is RevenuePluginAd held ? new SingleFullScreenAd(this, _client, held) : null;
}

/// <summary>Loads a banner through its network's shared client.</summary>
public sealed class SingleBannerRequest(ISingleBannerClient client, BannerRequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : SingleRequest(client, req, adp, tokenSource)
{
    private readonly ISingleBannerClient _client = client;
    private readonly BannerRequestParameter _banner = req;

    protected override void Load() => _client.LoadAd(UnitId, _banner.Size, _banner.Position);

    public override void OnLoadSuccess(IPluginAd pluginAd) =>
        OnSuccess(new SingleBannerAd(this, _client, AdValueTransformer.Transform(pluginAd, AdParam)));
}
