/*
 * Keeps the watchers of full-screen ads by unit id and passes the events of a show on to them.
 * Rewards and the reports common to all ads read the list with Of, while a close or a failed show
 * fetches it with Take, which ends the watch. Whoever shows the unit again has to call StartWatch
 * again.
 */
using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients;

/// <summary>An ad client of interstitial or rewarded ads. A show ends for its watchers with the close or the failure.</summary>
public abstract class BaseFullscreenClient : BaseAdClient, IWatchable<IFullScreenCallback>
{
    private readonly UnitCallbacks<IFullScreenCallback> _watchers = new();

    public void StartWatch(string unitId, IFullScreenCallback callback) => _watchers.Add(unitId, callback);

    public void StopWatch(string unitId, IFullScreenCallback callback) => _watchers.Remove(unitId, callback);

    protected override void TellWatchers(string unitId, Action<IMediationAdCallback> tell) => _watchers.Of(unitId).ForEach(tell);

    /// <summary>
    /// Reads the watchers without ending their watch, because the close is still to come. A reward
    /// has to be reported before that close to reach the watchers of the same show.
    /// </summary>
    protected override void OnUserEarnedRewardImpl(string unitId, Reward reward) =>
        _watchers.Of(unitId).ForEach(watcher => watcher.OnUserEarnedReward(reward));

    protected override void OnAdFailedToShowImpl(string unitId, IAdErrorClient error) =>
        _watchers.Take(unitId).ForEach(watcher => watcher.OnAdFailedToShow(error));

    /// <summary>
    /// Take runs before the first watcher is called, so a watcher that starts a new watch from
    /// OnAdClosed registers for the next show.
    /// </summary>
    protected override void OnAdClosedImpl(string unitId) => _watchers.Take(unitId).ForEach(watcher => watcher.OnAdClosed());
}
