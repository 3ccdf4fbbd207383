/*
 * Starts a full-screen load by unit id alone and wraps each successful result in an ad.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Loads an interstitial or rewarded ad through a client of its own.</summary>
public sealed class OnceFullScreenRequest(IFullScreenClient client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : OnceRequest(client, req, adp, tokenSource)
{
    private readonly IFullScreenClient _client = client;

    protected override void RequestImpl() => _client.LoadAd(UnitId);

    /// <summary>
    /// Called for a bid and for a load; passes the record itself on, where the banner request
    /// passes a computed value.
    /// </summary>
    protected override IMediationAd CreateAd(IPluginAd record) => new OnceFullScreenAd(this, _client, record);
}
