/*
 * Gives each request of a full-screen load its own logger, subscribed to the group events before
 * the groups start. The request event creates the logger and stores it in a dictionary shared by
 * the groups; the bidding, loaded and failure events find it there by request, so the request
 * event has to come first.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests;
using Vantrel.Mediation.Requests.Groups;
using Vantrel.Mediation.Requests.Tiers;

namespace Vantrel.Mediation.Reporting.AdsLog;

/// <summary>The finer stream of events, in which every source that a full-screen load tries has its own story.</summary>
public static class AdsLogEventHandler
{
    public static void BeforeGroupRequestListStart(RequestParameter reqParam, IReadOnlyList<IGroupRequest> groupRequests)
    {
        // Banners stay out because the loaded handler casts its ad to IFullScreenAd.
        if (reqParam.Style == ADStyle.Banner)
            return;
        // Without a CsRequest in the list this is null, and OnRequest then adds no tier fields.
        var tiers = groupRequests.OfType<CsRequest>().FirstOrDefault()?.CsConf;
        var logs = new Dictionary<IRequest, SingleAdLogEventHandler>();
        foreach (var group in groupRequests)
        {
            group.OnSingleRequestEvent += request => (logs[request] = new SingleAdLogEventHandler(request)).OnRequest(tiers);
            group.OnSingleBiddingSuccessEvent += bid => logs[bid.Request].OnBiddingSuccess(bid);
            group.OnSingleBiddingFailureEvent += (request, error) => logs[request].OnError(AdsErrorType.BiddingError, error);
            group.OnSingleLoadedEvent += ad => logs[ad.Request].OnLoaded((IFullScreenAd)ad);
            group.OnSingleFailToLoadEvent += (request, error) => logs[request].OnError(AdsErrorType.LoadError, error);
        }
    }
}
