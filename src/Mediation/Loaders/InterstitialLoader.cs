/*
 * Runs a trigger in a fixed order: check, pick of the ad, trigger event, pre-show hook, then show
 * or failure. A trigger that passes CanTriggerFullscreenAd goes on in TriggerInner, which may wait
 * for the hook's awaiter; a refused one ends inside Trigger. Both report through the callback
 * wrapped by Logged.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Records;

namespace Vantrel.Mediation.Loaders;

/// <summary>Shows a cached interstitial, or fails at once when there is none.</summary>
public sealed class InterstitialLoader(string placementId, bool autoLoad) : FullScreenLoader(ADStyle.Interstitial, placementId, autoLoad)
{
    public enum TriggerResult { Success, Failure }

    protected override IAdPopper LoadAdImpl(
        string scene,
        Action<IFullScreenAd> onSingleLoadedEvent,
        Action<SessionResult> onSessionCallback,
        IReadOnlyDictionary<string, object> extraParams) =>
        CorvaneMediation.Instance.LoadInterstitial(scene, PlacementId, onSingleLoadedEvent, onSessionCallback, extraParams);

    /// <summary>The pre-show hook is told whether there is an ad, and the show waits for the awaiter that it returns.</summary>
    public void Trigger(
        string scene,
        Action<TriggerResult>? resultCallback,
        Func<bool, BKSyncContextAwaiter?>? preProcessingFunc = null,
        TriggerParams triggerParams = default)
    {
        var report = Logged(scene, error => resultCallback?.Invoke(error is null ? TriggerResult.Success : TriggerResult.Failure));
        if (CanTriggerFullscreenAd(out var refusal, triggerParams))
        {
            TriggerInner(scene, report, preProcessingFunc).Detach();
            return;
        }

        CallFullScreenTriggerEvent(scene, null);
        // The hook is told of a refused trigger too, but its awaiter is not waited for, as no show
        // follows.
        preProcessingFunc?.Invoke(false);
        report(refusal);
    }

    private async Task TriggerInner(string scene, Action<IAdErrorClient?> report, Func<bool, BKSyncContextAwaiter?>? preProcessingFunc)
    {
        var ad = TryGetAd();
        CallFullScreenTriggerEvent(scene, ad);
        // A hook that is missing or returns null causes no wait. The awaiter holds back the
        // failure below as well as the show.
        if (preProcessingFunc?.Invoke(ad is not null) is { } preparation)
            await preparation;
        if (ad is not null)
        {
            ShowFullScreenAd(ad, scene, report);
            return;
        }

        report(new SimpleErrorClient(MediationError.ByNoCacheWhenTrigger));
        // An internal call, so only a loader with autoLoad fetches an ad for a later trigger.
        StartLoad(scene, internalRetryCall: true);
    }
}
