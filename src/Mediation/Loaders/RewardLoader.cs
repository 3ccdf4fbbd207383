using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Loaders;

/// <summary>Shows a cached rewarded ad, or waits a while for one to load.</summary>
public sealed class RewardLoader(string placementId, bool autoLoad) : FullScreenLoader(ADStyle.Reward, placementId, autoLoad)
{
    private const float LookIntervalSeconds = 1;

    public enum TriggerResult { ShowAndRewarded, ShowNotRewarded, ShowFailure }

    protected override IAdPopper LoadAdImpl(
        string scene,
        Action<IFullScreenAd> onSingleLoadedEvent,
        Action<SessionResult> onSessionCallback,
        IReadOnlyDictionary<string, object> extraParams) =>
        CorvaneMediation.Instance.LoadReward(scene, PlacementId, onSingleLoadedEvent, onSessionCallback, extraParams);

    /// <summary>The result may come before this call has returned its token.</summary>
    public ICancelToken TriggerWithProgress(
        string scene, float timeout, Action<float>? progressCallback, Action<TriggerResult>? resultCallback)
    {
        var trigger = new TriggerWithProgressToken(this, scene, Logged(scene, error => resultCallback?.Invoke(TransformResult(error))));
        if (!CanTriggerFullscreenAd(out var refusal, default))
        {
            trigger.Fail(refusal);
        }
        else if (TryGetAd() is { } ad)
        {
            progressCallback?.Invoke(1);
            trigger.Show(ad);
        }
        else
        {
            StartLoad(scene, internalRetryCall: true);
            WaitForAd(trigger, timeout, progressCallback).Detach();
        }

        return trigger;
    }

    private async Task WaitForAd(TriggerWithProgressToken trigger, float timeout, Action<float>? progressCallback)
    {
        for (float waited = 0, sinceLook = 0; !trigger.IsDecided; await Wait.NextFrame(MediationWaits.Lifetime))
        {
            waited += Clock.RealDelta;
            sinceLook += Clock.RealDelta;
            var expired = waited >= timeout;
            progressCallback?.Invoke(expired ? 1 : waited / timeout);
            if (trigger.IsDecided || (sinceLook <= LookIntervalSeconds && !expired))
                continue;
            sinceLook = 0;
            if (TryGetAd() is { } ad)
                trigger.Show(ad);
            else if (expired)
                trigger.Fail(new SimpleErrorClient(MediationError.ByNoCacheWhenTrigger));
        }
    }

    private static TriggerResult TransformResult(IAdErrorClient? error) => error switch
    {
        null => TriggerResult.ShowAndRewarded,
        ShowNotRewardedErrorClient => TriggerResult.ShowNotRewarded,
        _ => TriggerResult.ShowFailure,
    };

    /// <summary>
    /// One rewarded trigger. It is marked as decided before its result is reported, so a cancel from inside the result callback
    /// does not report a second result.
    /// </summary>
    private sealed class TriggerWithProgressToken(RewardLoader loader, string scene, Action<IAdErrorClient?> report) : ICancelToken
    {
        public bool IsDecided { get; private set; }
        public bool IsCancelled { get; private set; }

        public void Show(IFullScreenAd ad)
        {
            NotifyComplete();
            loader.ShowFullScreenAdWithTriggerEvent(ad, scene, report);
        }

        public void Fail(IAdErrorClient error)
        {
            NotifyComplete();
            loader.CallFullScreenTriggerEvent(scene, null);
            report(error);
        }

        private void NotifyComplete() => IsDecided = true;

        public void Cancel()
        {
            if (IsDecided)
                return;
            IsCancelled = true;
            Fail(new SimpleErrorClient(MediationError.ByCancelWithUser));
        }
    }
}

/// <summary>Gives up a rewarded trigger that still waits for its ad. Once the ad is being shown it does nothing.</summary>
public interface ICancelToken
{
    bool IsCancelled { get; }

    void Cancel();
}
