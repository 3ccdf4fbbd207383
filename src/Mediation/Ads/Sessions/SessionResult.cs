/*
 * Keeps either the winning ad or an error in a single field, and the getters tell them apart by
 * type. The private constructor leaves the two factories as the only way in, and each result
 * carries the parameters of its load.
 */
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads.Sessions;

/// <summary>How one load of a placement ended: with the winning ad or with an error.</summary>
public sealed class SessionResult
{
    private readonly object _savedResult;

    private SessionResult(RequestParameter reqParam, object savedResult)
    {
        ReqParam = reqParam;
        _savedResult = savedResult;
    }

    public RequestParameter ReqParam { get; }

    /// <summary>
    /// Type tests fail on null, so a null ad would give false here.
    /// </summary>
    public bool Success => _savedResult is IMediationAd;

    public IMediationAd? GetResult() => _savedResult as IMediationAd;

    public IAdErrorClient? GetError() => _savedResult as IAdErrorClient;

    public static SessionResult WithSuccess(IMediationAd result, RequestParameter req) => new(req, result);

    public static SessionResult WithFailed(MediationError error, RequestParameter req) => new(req, new SimpleErrorClient(error));
}
