/*
 * Turns an ad source into a full-screen request: the style picks the factory method, the client is
 * set up, and its interface decides the request class.
 */
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Makes the single requests of one interstitial or rewarded load.</summary>
public sealed class FullScreenRequestTransformer(RequestParameter reqParam) : IRequestTransformer
{
    public IRequest ToRequest(AdParameter adp, CancelToken? tokenSource)
    {
        // Styles other than Reward and Interstitial throw before a client is created.
        var client = reqParam.Style switch
        {
            ADStyle.Reward => adp.PlatformClient.CreateRewardClient(),
            ADStyle.Interstitial => adp.PlatformClient.CreateInterstitialClient(),
            _ => throw new NotSupportedException($"Do not support {reqParam.Style}"),
        };
        client?.OnInit(new ImmutableConf(reqParam.Style, adp.Platform));
        client?.OnInstantUpdate(adp);
        // Arms are tried in order, so IFullScreenClient wins if a client has both interfaces. A
        // null client, left untouched by the setup calls, becomes an EmptyRequest.
        return client switch
        {
            IFullScreenClient own => new OnceFullScreenRequest(own, reqParam, adp, tokenSource),
            ISingleFullScreenClient shared => new SingleFullScreenRequest(shared, reqParam, adp, tokenSource),
            _ => new EmptyRequest(reqParam, adp, tokenSource),
        };
    }
}
