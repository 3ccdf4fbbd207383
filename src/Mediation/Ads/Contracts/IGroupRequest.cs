using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;

namespace Vantrel.Mediation.Ads.Contracts;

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
