using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Clients;

/// <summary>An ad client of interstitial or rewarded ads. Like that of banners below, it tells whoever watches a unit.</summary>
public abstract class BaseFullscreenClient : BaseAdClient, IWatchable<IFullScreenCallback>
{
    protected UnitCallbacks<IFullScreenCallback> Watchers { get; } = new();

    public void StartWatch(string unitId, IFullScreenCallback callback) => Watchers.Add(unitId, callback);

    public void StopWatch(string unitId, IFullScreenCallback callback) => Watchers.Remove(unitId, callback);

    protected override void TellWatchers(string unitId, Action<IMediationAdCallback> tell) => Watchers.Of(unitId).ForEach(tell);

    /// <summary>Whom to tell that a show has closed or failed. They stay, since a network may report the payment later still.</summary>
    protected virtual List<IFullScreenCallback> WatchersAtEnd(string unitId) => Watchers.Of(unitId);

    protected override void OnUserEarnedRewardImpl(string unitId, Reward reward) =>
        Watchers.Of(unitId).ForEach(watcher => watcher.OnUserEarnedReward(reward));

    protected override void OnAdFailedToShowImpl(string unitId, IAdErrorClient error) =>
        WatchersAtEnd(unitId).ForEach(watcher => watcher.OnAdFailedToShow(error));

    protected override void OnAdClosedImpl(string unitId) => WatchersAtEnd(unitId).ForEach(watcher => watcher.OnAdClosed());
}

/// <summary>An ad client of banners.</summary>
public abstract class BaseBannerClient : BaseAdClient, IWatchable<IBannerCallback>
{
    protected UnitCallbacks<IBannerCallback> Watchers { get; } = new();

    public void StartWatch(string unitId, IBannerCallback callback) => Watchers.Add(unitId, callback);

    public void StopWatch(string unitId, IBannerCallback callback) => Watchers.Remove(unitId, callback);

    protected override void TellWatchers(string unitId, Action<IMediationAdCallback> tell) => Watchers.Of(unitId).ForEach(tell);

    protected override void OnBannerDetailOpenedImpl(string unitId) => Watchers.Of(unitId).ForEach(watcher => watcher.OnAdDetailOpened());

    protected override void OnBannerDetailClosedImpl(string unitId) => Watchers.Of(unitId).ForEach(watcher => watcher.OnAdDetailClosed());
}
