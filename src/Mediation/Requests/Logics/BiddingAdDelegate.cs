using Vantrel.Mediation.Ads;

namespace Vantrel.Mediation.Requests.Logics;

/// <summary>One successful bid. It is told once whether to fetch its creative, and that is final.</summary>
internal sealed class BiddingAdDelegate(IMediationAd mediationAd)
{
    public IMediationAd MediationAd => mediationAd;

    public bool IsNotified { get; private set; }

    public void TryNotifyLoadAdCreative(RequestFacebookCreativeReason reason) => TellOnce(() => mediationAd.NotifyLoadAdCreative(reason));

    public void TryNotifyNotLoadAdCreative() => TellOnce(mediationAd.NotifyNotLoadAdCreative);

    private void TellOnce(Action tell)
    {
        if (IsNotified)
            return;
        IsNotified = true;
        tell();
    }
}
