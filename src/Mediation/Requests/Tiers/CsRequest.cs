using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>A parallel group that asks only three tiers of a price ladder, and lets their outcome vote on which three come next.</summary>
public sealed class CsRequest : ParallaxRequest
{
    private readonly CsConfProvider.Conf _csConf;

    public CsRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, Platform csPlatform, CancelToken? tokenSource)
        : base(controllerLogic, requests, tokenSource)
    {
        _csConf = CsConfProvider.GenerateCsConf(ReqParam, requests, csPlatform);
        OverriderRequests(_csConf.SelectedRequests);
        var core = AbsCsLevelUpdateCore.Create(_csConf);
        OnSingleLoadedEvent += core.NotifyAdLoadSuccess;
        OnSingleFailToLoadEvent += (request, _) => core.NotifyAdLoadFailure(request.AdParam);
    }

    public CsConfProvider.Conf GetCsConf() => _csConf;
}
