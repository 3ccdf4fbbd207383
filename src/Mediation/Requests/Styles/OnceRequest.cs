using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Runtime.Tokens;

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
