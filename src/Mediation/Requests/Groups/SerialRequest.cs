using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Results;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Requests.Groups;

/// <summary>
/// The serial group: tries its sources one after another until one fills, or until it is cut short by a better ad from elsewhere.
/// </summary>
public sealed class SerialRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
    : BasicGroupRequest(controllerLogic, requests, tokenSource)
{
    private const int NoCut = int.MaxValue;

    private int _currentSequence = -1;
    private int _targetSequence = NoCut;

    protected override async Task<GroupResult> StartGroupRequest()
    {
        foreach (var source in Requests)
        {
            _currentSequence++;
            // The ad is checked before the cancellation, because a group that gets an ad is also stopped by that ad.
            if (await Load(source) is { } ad)
                return GroupResult.WithSuccess(ad);
            if (IsCanceled || _currentSequence + 1 >= _targetSequence)
                return GroupResult.WithFailed(MediationError.ByCancelRequested);
        }

        return GroupResult.WithFailed(MediationError.ByAllPlatformFailed);
    }

    /// <summary>Forbids the sources from this index on. A cut only ever moves earlier.</summary>
    public void CancelWithSequence(int targetSequence)
    {
        if (targetSequence < 0 || targetSequence >= _targetSequence || IsCanceled || IsFinished)
            return;
        _targetSequence = targetSequence;
        if (_currentSequence >= targetSequence)
            Stop();
    }
}

/// <summary>The parallel group: starts its sources a frame apart, waits for all of them and takes the best ad.</summary>
public class ParallaxRequest(IControllerLogic controllerLogic, IReadOnlyList<AdParameter> requests, CancelToken? tokenSource)
    : BasicGroupRequest(controllerLogic, requests, tokenSource)
{
    protected override async Task<GroupResult> StartGroupRequest()
    {
        var loaded = new List<IMediationAd>();
        var running = new Latch(Requests.Count);
        foreach (var source in Requests)
        {
            var request = ToRequest(source);
            request.OnAdLoadedEvent += loaded.Add;
            request.OnCompletedEvent += running.Arrive;
            await TaskIntervalConfiguration.Interval4ParallaxRequest();
            request.Start();
        }

        await running.Wait();
        return AdFinder.FindBestAd(loaded) is { } best
            ? GroupResult.WithSuccess(best)
            : GroupResult.WithFailed(IsCanceled ? MediationError.ByStopLoadInvalidated : MediationError.ByAllPlatformFailed);
    }
}
