using Vantrel.Mediation.Clients;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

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
