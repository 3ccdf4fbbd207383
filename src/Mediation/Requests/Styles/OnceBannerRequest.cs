/*
 * Starts a banner load with the size and position of the load's parameters, and wraps each
 * successful result in a banner ad.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Loads a banner through a client of its own.</summary>
public sealed class OnceBannerRequest(IBannerClient client, BannerRequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : OnceRequest(client, req, adp, tokenSource)
{
    private readonly IBannerClient _client = client;
    private readonly BannerRequestParameter _banner = req;

    protected override void RequestImpl() => _client.LoadAd(UnitId, _banner.Size, _banner.Position);

    /// <summary>
    /// Runs for a won bid and again for the load, so each ad takes its value from its own record.
    /// </summary>
    protected override IMediationAd CreateAd(IPluginAd record) =>
        new OnceBannerAd(this, _client, AdValueTransformer.Transform(record, AdParam));
}
