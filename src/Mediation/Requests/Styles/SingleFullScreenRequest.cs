/*
 * Asks a shared full-screen client for a unit and wraps what it delivers, or already holds, in a
 * SingleFullScreenAd; interstitial loads come here as well as rewarded ones.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Loads a rewarded ad through its network's shared client.</summary>
public sealed class SingleFullScreenRequest(ISingleFullScreenClient client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : SingleRequest(client, req, adp, tokenSource)
{
    private readonly ISingleFullScreenClient _client = client;

    protected override void Load() => _client.LoadAd(UnitId);

    public override void OnLoadSuccess(IPluginAd pluginAd) => OnSuccess(new SingleFullScreenAd(this, _client, (RevenuePluginAd)pluginAd));

    /// <summary>
    /// Starts no load: the client must be ready for this unit and hold a RevenuePluginAd, and null
    /// or another type gives null.
    /// </summary>
    protected override IMediationAd? TryGenerateAd() =>
        _client.IsReady(UnitId) && _client.GetPluginAd() is RevenuePluginAd held ? new SingleFullScreenAd(this, _client, held) : null;
}
