using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Facade;

/// <summary>The base of decorators. It wraps the API that the facade has when the decorator is made.</summary>
public abstract class MergeMediationApi : IMediationApi
{
    protected IMediationApi OriginApi { get; } = CorvaneMediation.Instance.Api;

    public abstract void LoadBanner(BannerRequestParameter parameter, Action<SessionResult>? onSessionCallback);

    public abstract IAdPopper LoadInterstitial(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback);

    public abstract IAdPopper LoadReward(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback);
}
