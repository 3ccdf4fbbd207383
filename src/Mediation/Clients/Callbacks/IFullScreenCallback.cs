/*
 * Adds the end of a show, by failure or close, and the earned reward to the reports common to all
 * ads.
 */
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients.Callbacks;

public interface IFullScreenCallback : IMediationAdCallback
{
    void OnAdFailedToShow(IAdErrorClient error);
    void OnAdClosed();
    void OnUserEarnedReward(Reward reward);
}
