/*
 * Fills the cache of one format and gives subclasses the steps of a trigger. Load, HasAd and the
 * reload after a show go through StartLoad, which picks a retry loop, a single load or nothing. A
 * subclass supplies LoadAdImpl, asks CanTriggerFullscreenAd before it shows, and reports through a
 * callback wrapped by Logged. The loading flags are shared by these paths without a lock, and
 * StartLoad and ShowFullScreenAd check for the main thread.
 */
using System.Diagnostics.CodeAnalysis;
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Consent;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Reporting;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Loaders;

/// <summary>Keeps one format's cache filled, and turns a trigger into the show of its best ad with exactly one result.</summary>
public abstract class FullScreenLoader : AbsAdLoader
{
    private const int LongestPauseSeconds = 32;
    private const float NetworkTestSeconds = 2;

    private static readonly HostLocal<HashSet<ADStyle>> _autoLoadingFormats = new(() => []);

    private readonly AdCacheHolder _adCacheHolder;
    private readonly ADStyle _adStyle;
    private readonly bool _autoLoad;
    private bool _isAutoRetrying;
    private bool _isAdRequesting;

    protected FullScreenLoader(ADStyle adStyle, string placementId, bool autoLoad) : base(placementId)
    {
        // The format is registered only when autoLoad is set, so further loaders of the format are
        // allowed as long as they do not load by themselves.
        if (autoLoad && !_autoLoadingFormats.Value.Add(adStyle))
            throw new ArgumentException("The same format only support one autoLoad");
        _adStyle = adStyle;
        _autoLoad = autoLoad;
        _adCacheHolder = AdCacheHolder.GetInstance(adStyle);
    }

    public bool IsReady() => _adCacheHolder.IsReady();

    /// <summary>Whether an ad could be shown at once. If not, one is loaded for a later time, unless that is under way.</summary>
    public bool HasAd(string scene)
    {
        if (_adCacheHolder.CachedCount() > 0)
            return true;
        // During the retry loop StartLoad would add a single load, so it is not called then. A
        // loader without autoLoad ignores this internal call.
        if (!_isAutoRetrying)
            StartLoad(scene, internalRetryCall: true);
        return false;
    }

    public IFullScreenAd? TryGetAd() => _adCacheHolder.TryGetAd();

    public void Load(string scene) => StartLoad(scene, internalRetryCall: false);

    protected void StartLoad(string scene, bool internalRetryCall)
    {
        MainThread.Check();
        if (!CorvaneMediation.Instance.IsInitialSucceed() || IsReady())
            return;
        // With autoLoad, the first call starts the loop, and a call during the loop adds one load
        // beside it. Without autoLoad, a call from the game loads once and an internal one does
        // nothing.
        if (_autoLoad && !_isAutoRetrying)
            TryLoadAutoRetry(scene).Detach();
        else if (_isAutoRetrying || !internalRetryCall)
            LoadFullScreenAdSingle(scene, callByUser: true).Detach();
    }

    private async Task TryLoadAutoRetry(string scene)
    {
        _isAutoRetrying = true;
        foreach (var (attempt, pause) in RetryPauses(LongestPauseSeconds).Index())
        {
            await MediationWaits.WaitUntilWithInterval(NetworkUtils.NetAvailable, NetworkTestSeconds);
            await LoadFullScreenAdSingle(scene, callByUser: attempt == 0);
            if (!IsReady())
                await MediationWaits.RealSeconds(pause);
            // Checked again after the pause, because a load beside the loop may have filled the
            // cache meanwhile. Otherwise one needless load would follow.
            if (IsReady())
                break;
        }

        _isAutoRetrying = false;
    }

    private async Task LoadFullScreenAdSingle(string scene, bool callByUser)
    {
        // Set before the test-mode hold, so a trigger during the hold reports a request under way.
        _isAdRequesting = true;
        if (CorvaneMediation.Instance.TestModeOrNot())
            await PlacementRequestStateControl.WaitForRelease(PlacementId);
        MediationAnalyticApi.CallLoadAdEventSingle(_adStyle);
        var end = new Completion<SessionResult>();
        var extraParams = new Dictionary<string, object> { [RequestParameter.CallByUserKey] = callByUser };
        // Single ads go into the cache through Put as they are handed over. The session callback
        // completes the wait, and its result holds the winner, if there is one.
        LoadAdImpl(scene, _adCacheHolder.Put, result => end.TrySet(result), extraParams);
        if ((await end.Wait()).GetResult() is { } winner)
            CorvaneMediation.InvokeWinnerAdLoaded(winner);
        _isAdRequesting = false;
    }

    protected abstract IAdPopper LoadAdImpl(
        string scene,
        Action<IFullScreenAd> onSingleLoadedEvent,
        Action<SessionResult> onSessionCallback,
        IReadOnlyDictionary<string, object> extraParams);

    protected bool CanTriggerFullscreenAd([NotNullWhen(false)] out IAdErrorClient? errorClient, TriggerParams triggerParams)
    {
        // The order decides the error: an unfinished start is named even if the player has also
        // just come back.
        if (!IsInitializeComplete())
            errorClient = new SimpleErrorClient(MediationError.BySdkNotInitializeComplete);
        else if (!BackgroundTriggerChecker.CanTrigger(_adStyle, triggerParams))
            errorClient = BackgroundTriggerChecker.Refusal;
        else
            errorClient = null;
        return errorClient is null;
    }

    /// <summary>Whether the mediation's start has ended. If it has not and consent is missing, this also asks for consent again.</summary>
    private static bool IsInitializeComplete()
    {
        MainThread.Check();
        // A trigger needs only a start that has ended, while StartLoad asks for one that
        // succeeded.
        if (CorvaneMediation.Instance.IsInitialComplete())
            return true;
        if (!UmpController.Instance.CanRequestAds)
            CorvaneMediation.Instance.InitializeUmpModule(fromInitialize: false);
        return false;
    }

    /// <summary>
    /// Wraps a trigger's result callback so that the result is also written to the debug log. A null error means success.
    /// </summary>
    protected Action<IAdErrorClient?> Logged(string scene, Action<IAdErrorClient?> report)
    {
        // Taken when the callback is wrapped, so Logged must be called as the trigger begins, not
        // when its result is known.
        var triggerTime = GameTime.GetTimestamps();
        return error =>
        {
            FunctionLogUtil.LogTriggerCallback(_adStyle, scene, error is null, triggerTime, error);
            report(error);
        };
    }

    protected void CallFullScreenTriggerEvent(string triggerScene, IFullScreenAd? ad)
    {
        var cacheInfo = _adCacheHolder.GetCacheInfo(ad);
        var requesting = _isAutoRetrying || _isAdRequesting;
        MediationAnalyticApi.CallFullScreenTriggerEvent(
            new FullScreenTrigger(_adStyle, triggerScene, PlacementId, cacheInfo, requesting, ad, ExtraLocalParams));
    }

    protected void ShowFullScreenAdWithTriggerEvent(IFullScreenAd ad, string scene, Action<IAdErrorClient?> report)
    {
        CallFullScreenTriggerEvent(scene, ad);
        ShowFullScreenAd(ad, scene, report);
    }

    protected void ShowFullScreenAd(IFullScreenAd ad, string scene, Action<IAdErrorClient?> report)
    {
        MainThread.Check();
        ExtraLocalParams.AttachAd(ad, ExtraLocalParams);
        // FullScreenShow calls reload after the ad closes or fails to show. The call is internal,
        // so it refills the cache only with autoLoad.
        new FullScreenShow(ad, scene, report, reload: () => StartLoad(scene, internalRetryCall: true)).Start();
    }
}
