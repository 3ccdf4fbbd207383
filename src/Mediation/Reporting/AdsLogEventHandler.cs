/*
 * Follows each request of a non-banner load with its own logger, and spreads the sending of the
 * resulting events over frames. The handler subscribes to the groups and finds loggers by request;
 * the loggers hand their send actions to AdsLogAnalyticsExecutor, which queues them until its
 * update runs.
 */
using System.Collections.Concurrent;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Tiers;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Reporting;

/// <summary>Sends the detailed "adslog" events, which follow each source of one full-screen load separately.</summary>
public sealed class AdsLogEventHandler(RequestParameter reqParam)
{
    private readonly Dictionary<IRequest, SingleAdLogEventHandler> _logs = [];
    /// <summary>
    /// Read when a request event fires, not at subscription, so SetCsConf still counts if called
    /// after BeforeGroupRequestListStart but before the request. While it is null, no tier fields
    /// are sent.
    /// </summary>
    private CsConfProvider.Conf? _csConf;

    public void SetCsConf(CsConfProvider.Conf conf) => _csConf = conf;

    public void BeforeGroupRequestListStart(IEnumerable<IGroupRequest> groupRequests)
    {
        if (reqParam.Style == ADStyle.Banner)
            return;
        foreach (var group in groupRequests)
        {
            group.OnSingleRequestEvent += request => (_logs[request] = new SingleAdLogEventHandler(request)).OnRequest(_csConf);
            group.OnSingleBiddingSuccessEvent += bid => _logs[bid.GetRequest()].OnBiddingSuccess(bid);
            group.OnSingleBiddingFailureEvent += (request, error) => _logs[request].OnError(AdsErrorType.BiddingError, error);
            group.OnSingleLoadedEvent += ad => _logs[ad.GetRequest()].OnLoaded((IFullScreenAd)ad);
            group.OnSingleFailToLoadEvent += (request, error) => _logs[request].OnError(AdsErrorType.LoadError, error);
        }
    }
}

/// <summary>Sends one queued event a frame, so that a burst of parallel sources does not cost one frame dearly.</summary>
public sealed class AdsLogAnalyticsExecutor : Component
{
    private static readonly HostLocal<AdsLogAnalyticsExecutor> _instance =
        new(() => MediationBehavior.Instance.Node.Add(new AdsLogAnalyticsExecutor()));

    /// <summary>
    /// Actions leave in the order they came, and Execute may be called from a thread other than the
    /// updating one.
    /// </summary>
    private readonly ConcurrentQueue<Action> _eventsQueue = [];

    public static void Execute(Action action) => _instance.Value._eventsQueue.Enqueue(action);

    protected override void OnUpdate()
    {
        // Ten events queued at once need ten updates to go out.
        if (_eventsQueue.TryDequeue(out var send))
            send();
    }
}
