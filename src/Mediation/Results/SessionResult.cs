/*
 * Pairs the request's parameters with either an ad or an error. The private constructor leaves the
 * two factory methods as the only way in, and each fills one side and passes null for the other.
 */
using System.Diagnostics.CodeAnalysis;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Results;

/// <summary>How one load of a placement ended: with the winning ad or with an error.</summary>
public sealed class SessionResult
{
    private SessionResult(RequestParameter reqParam, IMediationAd? ad, IAdErrorClient? error) => (ReqParam, Ad, Error) = (reqParam, ad, error);

    public RequestParameter ReqParam { get; }
    public IMediationAd? Ad { get; }
    public IAdErrorClient? Error { get; }

    /// <summary>
    /// These let the compiler treat Ad as non-null after a true Success and Error as non-null after
    /// a false one.
    /// </summary>
    [MemberNotNullWhen(true, nameof(Ad))]
    [MemberNotNullWhen(false, nameof(Error))]
    public bool Success => Ad is not null;

    public static SessionResult WithSuccess(IMediationAd result, RequestParameter req) => new(req, result, null);

    public static SessionResult WithFailed(MediationError error, RequestParameter req) => new(req, null, new SimpleErrorClient(error));
}
