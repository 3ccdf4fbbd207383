using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime.Tokens;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Climbs one tier a load, and starts from the lowest until a climb has paid off once in this run.</summary>
public sealed class CsMaxV5Request : BaseCsMaxV5PlusRequest
{
    private static readonly HostLocal<HashSet<ADStyle>> _climbedFormats = new(() => []);

    public CsMaxV5Request(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
        : base(controllerLogic, requests, tokenSource, maxUpwardTimes: 1) =>
        OnUpwardSuccessEvent += () => _climbedFormats.Value.Add(ReqParam.Style);

    private bool FirstRequest4AdStyle => !_climbedFormats.Value.Contains(ReqParam.Style);

    protected override Task<AdParameter> FindFirstRequestAdParameter() =>
        FirstRequest4AdStyle ? Task.FromResult(DefaultAdParameter) : FindOptimizedAdParameter();
}
