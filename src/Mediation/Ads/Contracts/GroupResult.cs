using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>How one group request ended: with its best ad or with an error.</summary>
public sealed class GroupResult
{
    private readonly object _savedResult;

    private GroupResult(object savedResult) => _savedResult = savedResult;

    public bool Ok => _savedResult is IMediationAd;

    public IMediationAd? GetResult() => _savedResult as IMediationAd;

    public IAdErrorClient? GetError() => _savedResult as IAdErrorClient;

    public static GroupResult WithSuccess(IMediationAd ad) => new(ad);

    public static GroupResult WithFailed(MediationError error) => new(new SimpleErrorClient(error));
}
