/*
 * Turns an ad source into a banner request: the size picks the factory method, the client is set
 * up with the source's data, and the client's interface picks the request class.
 */
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Makes the single requests of one banner load.</summary>
public sealed class BannerRequestTransformer(BannerRequestParameter reqParam) : IRequestTransformer
{
    public IRequest ToRequest(AdParameter adp, CancelToken? tokenSource)
    {
        // A size that fits neither branch throws before a client is created.
        IAdClient? client;
        if (reqParam.Size.BannerOrLeaderBoard)
            client = adp.PlatformClient.CreateBannerClient();
        else if (reqParam.Size == ADSize.MediumRectangle)
            client = adp.PlatformClient.CreateMRecClient();
        else
            throw new NotSupportedException($"Do not support {reqParam.Size}");
        client?.OnInit(new ImmutableConf(reqParam.Style, adp.Platform));
        client?.OnInstantUpdate(adp);
        // A null client skips both setup calls and matches neither interface, so it ends as an
        // EmptyRequest.
        return client switch
        {
            IBannerClient own => new OnceBannerRequest(own, reqParam, adp, tokenSource),
            ISingleBannerClient shared => new SingleBannerRequest(shared, reqParam, adp, tokenSource),
            _ => new EmptyRequest(reqParam, adp, tokenSource),
        };
    }
}
