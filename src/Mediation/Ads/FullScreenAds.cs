using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Ads;

/// <summary>An interstitial or rewarded ad. It watches its unit from its show on, also after its close.</summary>
public abstract class AbsFullScreenAd : MediationAd, IFullScreenAd, IFullScreenCallback
{
    private readonly IWatchable<IFullScreenCallback> _unit;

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
        if (AdParam.Platform == Platform.Applovin)
        {
            Client.SetExtraParameter(UnitId, "max_show_scene", scene);
            Client.SetExtraParameter(UnitId, "max_custom_data", ApplovinClient.GetMaxCustomData(ReqParam.ExtraLocalParams));
        }

        StopWatching();
        _unit.StartWatch(UnitId, this);
        Client.Show(UnitId);
    }

    /// <summary>Only the player closes a full-screen ad.</summary>
    public override void Hide() { }

    void IFullScreenCallback.OnAdFailedToShow(IAdErrorClient error) => OnAdFailedToShowEvent?.Invoke(error);

    void IFullScreenCallback.OnAdClosed() => OnAdClosedEvent?.Invoke();

    void IFullScreenCallback.OnUserEarnedReward(Reward reward) => OnUserEarnedRewardEvent?.Invoke(reward);

    protected void StopWatching() => _unit.StopWatch(UnitId, this);
}

/// <summary>A full-screen ad with a client of its own, which is destroyed when the ad is disposed.</summary>
public sealed class OnceFullScreenAd(IRequest request, IFullScreenClient client, IPluginAd pluginAd)
    : AbsFullScreenAd(request, client, client, pluginAd)
{
    public override void Dispose() => Client.Destroy(UnitId);
}

/// <summary>
/// A rewarded ad of a shared unit. All such objects of one unit stand for the same ad, so when one of them is marked as a winner,
/// all are.
/// </summary>
public sealed class SingleFullScreenAd(IRequest request, ISingleFullScreenClient client, RevenuePluginAd pluginAd)
    : AbsFullScreenAd(request, client, client, pluginAd)
{
    private readonly RevenuePluginAd _pluginAd = pluginAd;

    /// <summary>Once the ad is marked as a winner, it stays one until the unit loads its next ad.</summary>
    protected override DispatchSource StoredDispatchSource
    {
        get => _pluginAd.DispatchSource;
        set
        {
            if (AdParam.Platform != Platform.Applovin)
                throw new NotSupportedException("Need to be compatible with other platforms.");
            if (value == DispatchSource.Result)
                _pluginAd.DispatchSource = value;
        }
    }

    public override void Dispose() => StopWatching();
}
