using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Always starts at the remembered tier, and climbs without a limit.</summary>
public sealed class CsMaxV7Request(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
    : BaseCsMaxV5PlusRequest(controllerLogic, requests, tokenSource, maxUpwardTimes: int.MaxValue)
{
    protected override Task<AdParameter> FindFirstRequestAdParameter() => FindOptimizedAdParameter();
}
