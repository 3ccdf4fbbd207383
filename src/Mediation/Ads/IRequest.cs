using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Ads;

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

/// <summary>
/// Runs the requests for some of a load's sources, for example side by side or one after another. It passes on every ad as it
/// loads, and reports its winner once.
/// </summary>
public interface IGroupRequest
{
    event Action<IRequest>? OnSingleRequestEvent;
    event Action<IMediationAd>? OnSingleBiddingSuccessEvent;
    event Action<IRequest, IAdErrorClient>? OnSingleBiddingFailureEvent;
    event Action<IMediationAd>? OnSingleLoadedEvent;
    event Action<IRequest, IAdErrorClient>? OnSingleFailToLoadEvent;
    event Action<GroupResult>? OnResultEvent;

    /// <summary>The sources, in the order in which the group uses them.</summary>
    IReadOnlyList<AdParameter> GetRequests();

    void Start();
}

/// <summary>How one group request ended: with its best ad or with an error.</summary>
public sealed class GroupResult
{
    private readonly object _savedResult;

    private GroupResult(object savedResult) => _savedResult = savedResult;

    public bool Ok => _savedResult is IMediationAd;

    public IMediationAd? GetResult() => _savedResult as IMediationAd;

    public IAdErrorClient? GetError() => _savedResult as IAdErrorClient;

    public static GroupResult WithSuccess(IMediationAd ad) => new(ad);

    public static GroupResult WithFailed(MediationError error) => new(new SimpleErrorClient(error));
}
