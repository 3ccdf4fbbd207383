using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Reporting;

namespace Vantrel.Mediation.Ads;

/// <summary>A banner, which can be shown and hidden any number of times. It watches its unit from its first show on.</summary>
public abstract class AbsBannerAd(IRequest request, IAdClient client, IWatchable<IBannerCallback> unit, double value)
    : MediationAd(request, client, value), IBannerAd, IBannerCallback
{
    public event Action? OnAdDetailOpenedEvent;
    public event Action? OnAdDetailClosedEvent;

    protected override void OnFirstShow() => MediationAnalyticApi.CallShowBanner(this);

    protected override void ShowImpl(string scene)
    {
        MediationAnalyticApi.CallShowBannerEveryTime(this);
        StopWatching();
        unit.StartWatch(UnitId, this);
        Client.Show(UnitId);
    }

    public override void Hide() => Client.Hide(UnitId);

    void IBannerCallback.OnAdDetailOpened() => OnAdDetailOpenedEvent?.Invoke();

    void IBannerCallback.OnAdDetailClosed() => OnAdDetailClosedEvent?.Invoke();

    protected void StopWatching() => unit.StopWatch(UnitId, this);
}

/// <summary>A banner with a client of its own, which is destroyed when the ad is disposed.</summary>
public sealed class OnceBannerAd(IRequest request, IBannerClient client, double value) : AbsBannerAd(request, client, client, value)
{
    public override void Dispose() => Client.Destroy(UnitId);
}

/// <summary>A banner of a shared unit, which stays loaded when this object is disposed.</summary>
public sealed class SingleBannerAd(IRequest request, ISingleBannerClient client, double value)
    : AbsBannerAd(request, client, client, value)
{
    public override void Dispose() => StopWatching();
}
