using System.Collections.Concurrent;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Reporting.AdsLog;

/// <summary>Sends one queued event a frame, so that a burst of parallel sources does not cost one frame dearly.</summary>
public sealed class AdsLogAnalyticsExecutor : Component
{
    private static readonly HostLocal<AdsLogAnalyticsExecutor> _instance =
        new(() => MediationBehavior.Instance.Node.Add(new AdsLogAnalyticsExecutor()));

    private readonly ConcurrentQueue<Action> _eventsQueue = [];

    public static void Execute(Action action) => _instance.Value._eventsQueue.Enqueue(action);

    protected override void OnUpdate()
    {
        if (_eventsQueue.TryDequeue(out var send))
            send();
    }
}
