using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads.Contracts;

/// <summary>One attempt to load one ad from one source. It ends with exactly one of loaded and failed, and then completed.</summary>
public interface IRequest
{
    event Action? OnAdRequestEvent;
    event Action<IMediationAd>? OnAdBiddingSuccessEvent;
    event Action<IAdErrorClient>? OnAdBiddingFailureEvent;
    event Action<IMediationAd>? OnAdLoadedEvent;
    event Action<IAdErrorClient>? OnAdFailToLoadEvent;
    event Action? OnCompletedEvent;

    RequestParameter ReqParam { get; }
    AdParameter AdParam { get; }

    /// <summary>True only after the handlers of the completed event have run.</summary>
    bool IsFinished { get; }

    void Start();

    void AttachGroupRequest(IGroupRequest group);

    /// <summary>The group that made the request.</summary>
    IGroupRequest? GetGroupRequest();
}
