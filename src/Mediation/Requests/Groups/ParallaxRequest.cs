using Vantrel.Foundation.Dispatch;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>The parallel group: starts its sources a frame apart, waits for all of them and takes the best ad.</summary>
public class ParallaxRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
    : BasicGroupRequest(controllerLogic, requests, tokenSource)
{
    protected override async Task<GroupResult> StartGroupRequest()
    {
        var loaded = new List<IMediationAd>();
        var running = new CountOperation(Requests.Count);
        foreach (var source in Requests)
        {
            var request = ToRequest(source);
            request.OnAdLoadedEvent += loaded.Add;
            request.OnCompletedEvent += running.Sync;
            await TaskIntervalConfiguration.Interval4ParallaxRequest();
            request.Start();
        }

        await running;
        return AdFinder.FindBestAd(loaded) is { } best
            ? GroupResult.WithSuccess(best)
            : GroupResult.WithFailed(IsCanceled ? MediationError.ByStopLoadInvalidated : MediationError.ByAllPlatformFailed);
    }
}

/// <summary>The pauses that spread a load's work over several frames.</summary>
public static class TaskIntervalConfiguration
{
    public static Task Interval4ParallaxRequest() => MediationWaits.WaitForFrames(1);
}
