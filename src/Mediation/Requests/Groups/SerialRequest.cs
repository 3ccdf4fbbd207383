using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Records;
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
