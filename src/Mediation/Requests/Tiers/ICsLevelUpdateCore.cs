using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Requests.Tiers;

/// <summary>Hears how the sources of one load end, to move the window of the price ladder.</summary>
public interface ICsLevelUpdateCore
{
    void NotifyAdLoadSuccess(IMediationAd ad);

    void NotifyAdLoadFailure(AdParameter adParam);
}
