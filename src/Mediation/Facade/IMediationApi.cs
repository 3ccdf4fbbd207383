using Vantrel.Mediation.Ads.Contracts;
using Vantrel.Mediation.Ads.Sessions;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Facade;

/// <summary>Starts loads. Each ends in one session callback; a full-screen load also passes on every ad as it loads.</summary>
public interface IMediationApi
{
    void LoadBanner(BannerRequestParameter parameter, Action<SessionResult>? onSessionCallback);

    IAdPopper LoadInterstitial(
        RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback);

    IAdPopper LoadReward(RequestParameter parameter, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback);
}
