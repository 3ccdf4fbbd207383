using Vantrel.Mediation.Ads;

namespace Vantrel.Mediation.Results;

/// <summary>How one group request ended: with its best ad or with an error.</summary>
public sealed class GroupResult
{
    private GroupResult(IMediationAd? ad, IAdErrorClient? error) => (Ad, Error) = (ad, error);

    public IMediationAd? Ad { get; }
    public IAdErrorClient? Error { get; }
    public bool Ok => Ad is not null;

    public static GroupResult WithSuccess(IMediationAd ad) => new(ad, null);

    public static GroupResult WithFailed(MediationError error) => new(null, new SimpleErrorClient(error));
}
