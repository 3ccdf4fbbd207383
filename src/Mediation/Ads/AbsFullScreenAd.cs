/*
 * Shows a full-screen ad through its client and passes the unit's callbacks on as events. ShowImpl
 * registers this object with the unit under UnitId; the unit then calls the IFullScreenCallback
 * methods, which are implemented explicitly, so other code subscribes to the events instead.
 */
using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Clients.Contracts;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads;

/// <summary>An interstitial or rewarded ad. It watches its unit from its show to its close.</summary>
public abstract class AbsFullScreenAd : MediationAd, IFullScreenAd, IFullScreenCallback
{
    private readonly IWatchable<IFullScreenCallback> _unit;

    /// <summary>
    /// The ad's value is computed from the plugin ad before the base constructor runs, so it is
    /// known from creation on.
    /// </summary>
    protected AbsFullScreenAd(IRequest request, IAdClient client, IWatchable<IFullScreenCallback> unit, IPluginAd pluginAd)
        : base(request, client, AdValueTransformer.Transform(pluginAd, request.AdParam))
    {
        _unit = unit;
        AttachPluginAd(pluginAd);
    }

    public event Action<IAdErrorClient>? OnAdFailedToShowEvent;
    public event Action? OnAdClosedEvent;
    public event Action<Reward>? OnUserEarnedRewardEvent;

    protected override void ShowImpl(string scene)
    {
        // Only Applovin units get these parameters, and they are set before Client.Show so that
        // they are in place when the show begins.
        if (AdParam.Platform == Platform.Applovin)
        {
            Client.SetExtraParameter(UnitId, "max_show_scene", scene);
            Client.SetExtraParameter(UnitId, "max_custom_data", ApplovinClient.GetMaxCustomData(ReqParam.ExtraLocalParams));
        }

        // Drops a registration from an earlier show, so that showing again does not add a second
        // one. Watching starts before Client.Show, or a callback raised during that call would be
        // missed.
        StopWatching();
        _unit.StartWatch(UnitId, this);
        Client.Show(UnitId);
    }

    /// <summary>Only the player closes a full-screen ad.</summary>
    public override void Hide() { }

    void IFullScreenCallback.OnAdFailedToShow(IAdErrorClient error) => OnAdFailedToShowEvent?.Invoke(error);

    void IFullScreenCallback.OnAdClosed() => OnAdClosedEvent?.Invoke();

    void IFullScreenCallback.OnUserEarnedReward(Reward reward) => OnUserEarnedRewardEvent?.Invoke(reward);

    /// <summary>
    /// OnAdClosed only raises its event and does not call this, so a derived class that needs the
    /// watch to end must call it.
    /// </summary>
    protected void StopWatching() => _unit.StopWatch(UnitId, this);
}
