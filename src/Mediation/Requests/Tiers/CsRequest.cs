using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Logics;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>A parallel group that asks only three tiers of a price ladder, and lets their outcome vote on which three come next.</summary>
public sealed class CsRequest : ParallaxRequest
{
    public CsRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, Platform csPlatform, CancelToken? tokenSource)
        : base(controllerLogic, requests, tokenSource)
    {
        CsConf = CsConfProvider.GenerateCsConf(ReqParam, requests, csPlatform);
        Requests = CsConf.SelectedRequests;
        var core = AbsCsLevelUpdateCore.Create(CsConf);
        OnSingleLoadedEvent += ad => core.Notify(ad.AdParam, loaded: true);
        OnSingleFailToLoadEvent += (request, _) => core.Notify(request.AdParam, loaded: false);
    }

    public CsConfProvider.Conf CsConf { get; }
}
