/*
 * Turns one ad source and a load's parameters into a request for that source alone. Each
 * transformer asks the source's PlatformClient for a client of the wanted format, passes it OnInit
 * and then OnInstantUpdate, and picks the request type by the interface that the client
 * implements. A source that gives no client still yields a request, one that reports failure when
 * it runs.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Styles;

/// <summary>Makes the single requests of one interstitial or rewarded load.</summary>
public sealed class FullScreenRequestTransformer(RequestParameter reqParam) : IRequestTransformer
{
    public IRequest ToRequest(AdParameter adp, CancelToken? tokenSource)
    {
        // Any other style throws here, before a client is created. A null client is a different
        // case and ends in EmptyRequest.
        var client = reqParam.Style switch
        {
            ADStyle.Reward => adp.PlatformClient.CreateRewardClient(),
            ADStyle.Interstitial => adp.PlatformClient.CreateInterstitialClient(),
            _ => throw new NotSupportedException($"Do not support {reqParam.Style}"),
        };
        client?.OnInit(new ImmutableConf(reqParam.Style, adp.Platform));
        client?.OnInstantUpdate(adp);
        // Null matches neither interface and takes the last arm. A client with both interfaces
        // counts as an IFullScreenClient, because that arm is tested first.
        return client switch
        {
            IFullScreenClient own => new OnceFullScreenRequest(own, reqParam, adp, tokenSource),
            ISingleFullScreenClient shared => new SingleFullScreenRequest(shared, reqParam, adp, tokenSource),
            _ => new EmptyRequest(reqParam, adp, tokenSource),
        };
    }
}

/// <summary>Makes the single requests of one banner load.</summary>
public sealed class BannerRequestTransformer(BannerRequestParameter reqParam) : IRequestTransformer
{
    public IRequest ToRequest(AdParameter adp, CancelToken? tokenSource)
    {
        IAdClient? client;
        // The size alone picks the client, yet banner and MRec clients share the same two request
        // types below.
        if (reqParam.Size.BannerOrLeaderBoard)
            client = adp.PlatformClient.CreateBannerClient();
        else if (reqParam.Size == ADSize.MediumRectangle)
            client = adp.PlatformClient.CreateMRecClient();
        else
            throw new NotSupportedException($"Do not support {reqParam.Size}");
        client?.OnInit(new ImmutableConf(reqParam.Style, adp.Platform));
        client?.OnInstantUpdate(adp);
        return client switch
        {
            IBannerClient own => new OnceBannerRequest(own, reqParam, adp, tokenSource),
            ISingleBannerClient shared => new SingleBannerRequest(shared, reqParam, adp, tokenSource),
            _ => new EmptyRequest(reqParam, adp, tokenSource),
        };
    }
}

/// <summary>Stands for a source whose network has no client for the format, and fails at once.</summary>
public sealed class EmptyRequest(RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : BaseRequest(null, req, adp, tokenSource)
{
    /// <summary>
    /// The base class was given a null client, so the error is built locally and no load is
    /// started.
    /// </summary>
    protected override void RequestImpl() => OnFailed(SimpleErrorClient.Local($"{ReqParam.Style} {AdParam.Platform} is not support."));
}
