using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests;

/// <summary>Stands for a source whose network has no client for the format, and fails at once.</summary>
public sealed class EmptyRequest(RequestParameter req, AdParameter adp, CancelToken? tokenSource)
    : BaseRequest(null, req, adp, tokenSource)
{
    protected override void RequestImpl() => OnFailed(SimpleErrorClient.Local($"{ReqParam.Style} {AdParam.Platform} is not support."));
}
