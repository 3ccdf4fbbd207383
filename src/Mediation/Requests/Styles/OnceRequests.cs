using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>A request whose client was made for it alone. A bid and the later load make two ad objects over that client.</summary>
public abstract class OnceRequest : BaseRequest
{
    protected OnceRequest(ITimesClient client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
        : base(client, req, adp, tokenSource)
    {
        client.OnAdBiddingSuccessEvent += record => OnBiddingSuccess(CreateAd(record));
        client.OnAdBiddingFailureEvent += OnBiddingFailure;
        client.OnAdLoadedEvent += record => OnSuccess(CreateAd(record));
        client.OnAdFailedToLoadEvent += OnFailed;
    }

    protected abstract IMediationAd CreateAd(IPluginAd record);
}

/// <summary>Loads an interstitial or rewarded ad through a client of its own.</summary>
public sealed class OnceFullScreenRequest(IFullScreenClient client, RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : OnceRequest(client, req, adp, tokenSource)
{
    private readonly IFullScreenClient _client = client;

    protected override void RequestImpl() => _client.LoadAd(UnitId);

    protected override IMediationAd CreateAd(IPluginAd record) => new OnceFullScreenAd(this, _client, record);
}

/// <summary>Loads a banner through a client of its own.</summary>
public sealed class OnceBannerRequest(IBannerClient client, BannerRequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : OnceRequest(client, req, adp, tokenSource)
{
    private readonly IBannerClient _client = client;
    private readonly BannerRequestParameter _banner = req;

    protected override void RequestImpl() => _client.LoadAd(UnitId, _banner.Size, _banner.Position);

    protected override IMediationAd CreateAd(IPluginAd record) =>
        new OnceBannerAd(this, _client, AdValueTransformer.Transform(record, AdParam));
}
