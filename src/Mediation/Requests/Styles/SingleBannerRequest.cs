/*
 * Passes a banner's unit, size and position to a shared client and, when that client reports a
 * load, wraps the result in a SingleBannerAd.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Loads a banner through its network's shared client.</summary>
public sealed class SingleBannerRequest(ISingleBannerClient client, BannerRequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : SingleRequest(client, req, adp, tokenSource)
{
    private readonly ISingleBannerClient _client = client;
    private readonly BannerRequestParameter _banner = req;

    protected override void Load() => _client.LoadAd(UnitId, _banner.Size, _banner.Position);

    /// <summary>
    /// AdValueTransformer combines the plugin ad with AdParam first, so the banner ad receives that
    /// result and not the client's own object.
    /// </summary>
    public override void OnLoadSuccess(IPluginAd pluginAd) =>
        OnSuccess(new SingleBannerAd(this, _client, AdValueTransformer.Transform(pluginAd, AdParam)));
}
