using Vantrel.Mediation.Clients.Callbacks;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Records.Revenue;

namespace Vantrel.Mediation.Ads.Contracts;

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
