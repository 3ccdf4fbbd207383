using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Ads;

/// <summary>One loaded ad.</summary>
public interface IMediationAd : IAdController, IBiddingAdController, IAdNotifier, IAdContentEvent
{
    /// <summary>Raised once, at the first show.</summary>
    event Action? OnCallShowMethodEvent;

    event Action<RequestFacebookCreativeReason>? OnBiddingCreativeRequestEvent;

    event Action<DispatchSource, DispatchSource>? OnDispatchSourceChanged;

    RequestParameter ReqParam { get; }

    AdParameter AdParam { get; }

    ExtraData ExtraData { get; }

    DispatchSource DispatchSource { get; set; }

    IRequest GetRequest();

    /// <summary>What the ad is worth, in the unit of the configured prices; 0 or less when that is unknown.</summary>
    double GetValue();

    long GetCreatedTime();

    long GetCallShowTime();

    bool IsReady();

    /// <summary>Whether the ad is too old to be shown.</summary>
    bool Invalidate();
}

/// <summary>One loaded interstitial or rewarded ad.</summary>
public interface IFullScreenAd : IMediationAd, IFullScreenAdContentEvent;

/// <summary>One loaded banner.</summary>
public interface IBannerAd : IMediationAd, IBannerAdContentEvent;

/// <summary>Shows and hides one ad.</summary>
public interface IAdController : IDisposable
{
    void Show(string scene);

    void Hide();

    /// <summary>The scene of the latest show.</summary>
    string? GetImpressionScene();
}

/// <summary>Decides whether a bid's creative is fetched. Ads of networks that do not bid ignore it.</summary>
public interface IBiddingAdController
{
    bool IsInterceptAdCreativeRequest();

    void NotifyLoadAdCreative(RequestFacebookCreativeReason reason);

    void NotifyNotLoadAdCreative();
}

/// <summary>Why a bid is told to fetch its creative.</summary>
public enum RequestFacebookCreativeReason { WinBeforeWaiting, AfterWaiting }

/// <summary>How an ad reached its holder: as the winner of its session, or otherwise.</summary>
public enum DispatchSource { Unknown, Result }

/// <summary>What any shown ad reports.</summary>
public interface IAdContentEvent
{
    event Action<AdValue, ExtraParams?>? OnAdPaidEvent;

    event Action? OnAdImpressionEvent;

    event Action? OnAdClickedEvent;
}

/// <summary>How the show of a full-screen ad ends.</summary>
public interface IFullScreenAdContentEvent
{
    event Action<IAdErrorClient>? OnAdFailedToShowEvent;

    event Action? OnAdClosedEvent;

    event Action<Reward>? OnUserEarnedRewardEvent;
}

/// <summary>What a banner reports about the page behind it.</summary>
public interface IBannerAdContentEvent
{
    event Action? OnAdDetailOpenedEvent;

    event Action? OnAdDetailClosedEvent;
}
