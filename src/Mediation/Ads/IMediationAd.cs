using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads;

/// <summary>One loaded ad.</summary>
public interface IMediationAd : IDisposable
{
    /// <summary>Raised once, at the first show.</summary>
    event Action? OnCallShowMethodEvent;

    event Action<RequestFacebookCreativeReason>? OnBiddingCreativeRequestEvent;
    event Action<DispatchSource, DispatchSource>? OnDispatchSourceChanged;
    event Action<AdValue, ExtraParams?>? OnAdPaidEvent;
    event Action? OnAdImpressionEvent;
    event Action? OnAdClickedEvent;

    IRequest Request { get; }
    RequestParameter ReqParam { get; }
    AdParameter AdParam { get; }
    ExtraData ExtraData { get; }

    /// <summary>What the ad is worth, in the unit of the configured prices; 0 or less when that is unknown.</summary>
    double Value { get; }

    long CreatedTime { get; }
    long CallShowTime { get; }
    string? ImpressionScene { get; }
    DispatchSource DispatchSource { get; set; }

    bool IsReady();

    /// <summary>Whether the ad is too old to be shown.</summary>
    bool Invalidate();

    void Show(string scene);
    void Hide();
    void NotifyWin();
    bool IsInterceptAdCreativeRequest();
    void NotifyLoadAdCreative(RequestFacebookCreativeReason reason);
    void NotifyNotLoadAdCreative();
}

public interface IBannerAd : IMediationAd
{
    event Action? OnAdDetailOpenedEvent;
    event Action? OnAdDetailClosedEvent;
}

public interface IFullScreenAd : IMediationAd
{
    event Action<IAdErrorClient>? OnAdFailedToShowEvent;
    event Action? OnAdClosedEvent;
    event Action<Reward>? OnUserEarnedRewardEvent;
}

/// <summary>How an ad reached its holder: as the winner of its session, or otherwise.</summary>
public enum DispatchSource { Unknown, Result }

/// <summary>Why a bid is told to fetch its creative.</summary>
public enum RequestFacebookCreativeReason { WinBeforeWaiting, AfterWaiting }
