/*
 * Defines what watchers of a shown ad can hear, and how they register for a unit. Payment,
 * impression and click are common to both formats; banners and full-screen ads each extend them.
 */
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Clients.Contracts;

/// <summary>Hears what a shown ad does.</summary>
public interface IMediationAdCallback
{
    void OnAdPaid(AdValue adValue, ExtraParams? extraParams);
    void OnAdImpression();
    void OnAdClicked();
}

public interface IBannerCallback : IMediationAdCallback
{
    void OnAdDetailOpened();
    void OnAdDetailClosed();
}

public interface IFullScreenCallback : IMediationAdCallback
{
    void OnAdFailedToShow(IAdErrorClient error);
    void OnAdClosed();
    void OnUserEarnedReward(Reward reward);
}

/// <summary>Tells watchers what a unit's shown ad does.</summary>
public interface IWatchable<in TCallback>
{
    /// <summary>
    /// TCallback is contravariant, so a client that accepts IMediationAdCallback could also serve
    /// where watching with a narrower callback is asked for.
    /// </summary>
    void StartWatch(string unitId, TCallback callback);
    void StopWatch(string unitId, TCallback callback);
}
