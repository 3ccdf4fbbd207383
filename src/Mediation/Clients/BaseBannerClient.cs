/*
 * Keeps banner watchers by unit id and passes a banner's events on to them. Watchers register with
 * StartWatch, and each report looks up the unit's watchers at that moment. No event here removes
 * them, so a watcher hears of its unit until StopWatch.
 */
using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Clients.Contracts;

namespace Vantrel.Mediation.Clients;

/// <summary>An ad client of banners, which tells the watchers of a unit what its banner does.</summary>
public abstract class BaseBannerClient : BaseAdClient, IWatchable<IBannerCallback>
{
    protected UnitCallbacks<IBannerCallback> Watchers { get; } = new();

    public void StartWatch(string unitId, IBannerCallback callback) => Watchers.Add(unitId, callback);

    public void StopWatch(string unitId, IBannerCallback callback) => Watchers.Remove(unitId, callback);

    /// <summary>
    /// The base class knows watchers only as IMediationAdCallback; an action on that type also fits
    /// the list of banner watchers, because Action is contravariant.
    /// </summary>
    protected override void TellWatchers(string unitId, Action<IMediationAdCallback> tell) => Watchers.Of(unitId).ForEach(tell);

    protected override void OnBannerDetailOpenedImpl(string unitId) => Watchers.Of(unitId).ForEach(watcher => watcher.OnAdDetailOpened());

    protected override void OnBannerDetailClosedImpl(string unitId) => Watchers.Of(unitId).ForEach(watcher => watcher.OnAdDetailClosed());
}
