/*
 * Drives one ad client through a bridge and turns the bridge's raw reports into typed calls on
 * subclass hooks. OnInit must come first, since it picks the bridge. Commands then pass through
 * Detached, which checks the unit id, switches to the main thread and runs the step; reports
 * return by the same path and reach the Impl methods, which can tell the watchers. IsDestroyed
 * turns later commands into no-ops and later loads into failures, but does not stop reports. A
 * failed load, a failed show or a close ends in Destroy, which shared clients ignore.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Clients;

/// <summary>
/// One native ad client. Reports, and operations that return nothing, may come from any thread: each is checked, moved to the main
/// thread and run detached, so its error is logged and never reaches the caller.
/// </summary>
public abstract class BaseAdClient : IAdClient, IAdMappingCallback
{
    private static readonly HostLocal<UniqueIdGenerator> _handles = new(() => new UniqueIdGenerator());

    // Test builds ask the network for its test units, but revenue is booked under the configured ones.
    private readonly Dictionary<string, string> _configuredUnits = [];
    /// <summary>
    /// Null until OnInit succeeds. An unsupported style throws before this is set, so a later
    /// OnInit can still succeed.
    /// </summary>
    private IAdClientBridge? _adClientBridge;

    public long UniqueId { get; } = _handles.Value.Generate();
    public ADStyle AdStyle { get; private set; } = ADStyle.UnKnown;
    public Platform Platform { get; private set; }
    public bool IsDestroyed { get; private set; }

    /// <summary>
    /// Within a detached step this exception ends in the log, but from a direct call such as
    /// IsReady it reaches the caller.
    /// </summary>
    private IAdClientBridge Bridge => _adClientBridge ?? throw new InvalidOperationException("Initialise the ad client before using it.");

    public IAdClientBridge? GetProxyClient() => _adClientBridge;

    public void OnInstantUpdate(AdParameter adParam)
    {
        // A repeated id overwrites its entry, so revenue goes to the unit configured last.
        _configuredUnits[adParam.ReqSdkUnitId] = adParam.SdkUnitId;
        (Bridge as BaseEditorAdClientBridge)?.ConfigParams(adParam);
    }

    /// <summary>
    /// With "test" requested for the configured "real", a report for "test" maps to "real". An id
    /// that was not registered maps to itself.
    /// </summary>
    private string MappingSdkUnitId(string reqSdkUnitId) => _configuredUnits.GetValueOrDefault(reqSdkUnitId, reqSdkUnitId);

    public void OnInit(ImmutableConf immutableConf)
    {
        var (adStyle, platform) = immutableConf;
        // A repeated call is ignored, so the first style and platform stay, even if the new
        // configuration differs.
        if (_adClientBridge is not null)
            return;
        if (adStyle is not (ADStyle.Banner or ADStyle.Interstitial or ADStyle.Reward))
            throw new NotSupportedException($"Do not support {adStyle}");
        AdStyle = adStyle;
        Platform = platform;
        // Decided once per client: switching simulated ads on or off later does not replace an
        // existing bridge.
        if (!CorvaneMediation.UsePrefabAd())
            _adClientBridge = new AndroidAdClientBridge(this);
        else if (adStyle == ADStyle.Banner)
            _adClientBridge = new EditorBannerAdClientBridge(this);
        else
            _adClientBridge = new EditorFullScreenAdClientBridge(this);
    }

    public void LoadAd(string unitId, ADSize adSize, ADPosition position) =>
        Load(unitId, banner: true, () => Bridge.LoadAd(unitId, adSize, position));

    public void LoadAd(string unitId) => Load(unitId, banner: false, () => Bridge.LoadAd(unitId));

    private void Load(string unitId, bool banner, Action load) => Detached(unitId, () =>
    {
        // Read first, so that a load before OnInit fails with the initialise message. AdStyle is
        // still UnKnown then, and a banner load would fail on its style instead.
        var created = Bridge.AdClientCreated;
        // The overload must match the format: a load with a size on a Reward client gives true !=
        // false and throws, as does a load without one on a Banner client.
        if (banner != (AdStyle == ADStyle.Banner))
            throw new NotSupportedException($"Do not support {AdStyle}");
        // Reported as a load failure, not thrown, because a thrown error would only be logged and
        // the waiting request would get no answer.
        if (IsDestroyed)
            OnAdFailedToLoad(unitId, SimpleErrorClient.DestroyedErrorClient);
        else if (!created)
            OnAdFailedToLoad(unitId, SimpleErrorClient.AdClientCreateFailureErrorClient);
        else
            load();
    });

    /// <summary>
    /// The value may be null, but the key may not be null or empty. The key is checked inside the
    /// step, so a bad one is logged, and on a destroyed client it is not checked.
    /// </summary>
    public void SetExtraParameter(string unitId, string key, string? value) =>
        UnlessDestroyed(unitId, () => Bridge.SetExtraParameter(unitId, Required(key, nameof(key)), value));

    /// <summary>
    /// Returns its answer directly, so it cannot switch threads as the commands do, and its
    /// exceptions reach the caller. A destroyed full-screen client answers false, while a banner
    /// client throws either way.
    /// </summary>
    public bool IsReady(string unitId)
    {
        Required(unitId, nameof(unitId));
        MainThread.Check();
        if (AdStyle == ADStyle.Banner)
            throw new NotSupportedException("Banner not support isReady");
        return !IsDestroyed && Bridge.IsReady(unitId);
    }

    public void Show(string unitId) => UnlessDestroyed(unitId, () =>
    {
        try
        {
            Bridge.Show(unitId);
        }
        catch (Exception error) when (AdStyle != ADStyle.Banner)
        {
            // The game waits for a full-screen ad until it hears how the show has ended.
            Log.Exception(error);
            // Takes the same path as a failure reported by the bridge, so the client is also
            // destroyed afterwards unless it is shared. A banner's error skips this handler and is
            // only logged.
            OnAdFailedToShow(unitId, SimpleErrorClient.Local(error.Message));
        }
    });

    public void Hide(string unitId) => UnlessDestroyed(unitId, () => Bridge.Hide(unitId));

    public void Destroy(string unitId) => UnlessDestroyed(unitId, () =>
    {
        // A shared client leaves here with IsDestroyed still false, so it can load again.
        if (!CanDestroyAd())
            return;
        // Set before the bridge call, so a second Destroy does nothing, even if the first one
        // threw in DestroyImpl.
        IsDestroyed = true;
        DestroyImpl(unitId);
    });

    private bool CanDestroyAd()
    {
        var isShared = CorvaneMediation.IsSingleAdClient(this);
        if (isShared && CorvaneMediation.Instance.IsDebugMode())
            L.W("SingleAdClient can not be destroy.");
        return !isShared;
    }

    protected virtual void DestroyImpl(string unitId) => Bridge.Destroy(unitId);

    public void NotifyWin(string unitId) => UnlessDestroyed(unitId, () => Bridge.NotifyWin(unitId));

    public void SetInterceptAdCreativeRequest(string unitId, bool isIntercept) =>
        UnlessDestroyed(unitId, () => Bridge.SetInterceptAdCreativeRequest(unitId, isIntercept));

    /// <summary>
    /// Runs on the calling thread. A destroyed client answers false before the unit id is checked.
    /// </summary>
    public bool IsInterceptAdCreativeRequest(string unitId) =>
        !IsDestroyed && Bridge.IsInterceptAdCreativeRequest(Required(unitId, nameof(unitId)));

    public void NotifyLoadAdCreative(string unitId) => UnlessDestroyed(unitId, () => Bridge.NotifyLoadAdCreative(unitId));

    public void NotifyNotLoadAdCreative(string unitId) => UnlessDestroyed(unitId, () => Bridge.NotifyNotLoadAdCreative(unitId));

    /// <summary>
    /// The conversion happens inside the step, so a record that cannot be read is logged and the
    /// hook is not called.
    /// </summary>
    public void OnAdBiddingSuccess(string unitId, object mediationAd) =>
        Detached(unitId, () => OnAdBiddingSuccessImpl(ToPluginAd(unitId, mediationAd)));

    public void OnAdBiddingFailure(string unitId, object errorClient) =>
        Detached(unitId, () => OnAdBiddingFailureImpl(new AdErrorClient(errorClient)));

    public void OnAdLoaded(string unitId, object mediationAd) =>
        Detached(unitId, () => OnAdLoadedImpl(unitId, ToPluginAd(unitId, mediationAd)));

    /// <summary>
    /// Load passes its own error objects here too, and the wrapping gives hooks one type whatever
    /// the origin.
    /// </summary>
    public void OnAdFailedToLoad(string unitId, object errorClient) =>
        ThenDestroy(unitId, () => OnAdFailedToLoadImpl(unitId, new AdErrorClient(errorClient)));

    public void OnAdFailedToShow(string unitId, object errorClient) =>
        ThenDestroy(unitId, () => OnAdFailedToShowImpl(unitId, new AdErrorClient(errorClient)));

    public void OnAdImpression(string unitId) => Detached(unitId, () => OnAdImpressionImpl(unitId));

    /// <summary>Facebook's revenue is estimated from its neighbours in the price order, so its own reports are dropped.</summary>
    public void OnAdPaid(string unitId, long valueInMicros, string currencyCode, string? jsonExtraParams)
    {
        if (Platform == Platform.Facebook)
            return;
        Detached(unitId, () =>
        {
            // Null and empty text both become null, so handlers have one form of "no parameters"
            // to test.
            var extraParams = jsonExtraParams is null or "" ? null : new ExtraParams(jsonExtraParams);
            // Micros are millionths of the currency unit: 2,500 with USD is 0.0025 dollars. The
            // count is passed on unconverted.
            OnAdPaidImpl(unitId, new AdValue(valueInMicros, currencyCode), extraParams);
        });
    }

    public void OnAdClicked(string unitId) => Detached(unitId, () => OnAdClickedImpl(unitId));

    /// <summary>
    /// Detached does not look at IsDestroyed, so a reward that arrives after the close still
    /// reaches the hook.
    /// </summary>
    public void OnUserEarnedReward(string unitId) => Detached(unitId, () => OnUserEarnedRewardImpl(unitId, Reward.KReward));

    public void OnAdClosed(string unitId) => ThenDestroy(unitId, () => OnAdClosedImpl(unitId));

    public void OnBannerDetailOpened(string unitId) => Detached(unitId, () => OnBannerDetailOpenedImpl(unitId));

    public void OnBannerDetailClosed(string unitId) => Detached(unitId, () => OnBannerDetailClosedImpl(unitId));

    // Simulated ads report ready records. A client made before they were switched on still gets JSON texts from the plug-in.
    private IPluginAd ToPluginAd(string unitId, object mediationAd) =>
        CorvaneMediation.UsePrefabAd() && mediationAd is IPluginAd record ? record : ToPluginAdImpl(unitId, mediationAd);

    /// <summary>
    /// Ignores the object and gives the shared empty record; a subclass that needs the ad's details
    /// must override it.
    /// </summary>
    protected virtual IPluginAd ToPluginAdImpl(string unitId, object mediationAd) => EmptyPluginAd.Instance;

    protected abstract void TellWatchers(string unitId, Action<IMediationAdCallback> tell);

    protected abstract void OnAdLoadedImpl(string unitId, IPluginAd pluginAd);

    protected abstract void OnAdFailedToLoadImpl(string unitId, IAdErrorClient error);

    protected virtual void OnAdBiddingSuccessImpl(IPluginAd pluginAd) { }

    protected virtual void OnAdBiddingFailureImpl(IAdErrorClient error) { }

    protected virtual void OnAdImpressionImpl(string unitId) => TellWatchers(unitId, watcher => watcher.OnAdImpression());

    protected virtual void OnAdClickedImpl(string unitId) => TellWatchers(unitId, watcher => watcher.OnAdClicked());

    protected virtual void OnAdPaidImpl(string unitId, AdValue adValue, ExtraParams? extraParams)
    {
        TellWatchers(unitId, watcher => watcher.OnAdPaid(adValue, extraParams));
        // Watchers are told under the requested id, as that is the one they registered with, and
        // only this call uses the configured one.
        CorvaneMediation.OnAdPaidEvent(MappingSdkUnitId(unitId), AdStyle, Platform, adValue, extraParams);
    }

    // The banner and full-screen clients each override the reports below that their format can get.
    protected virtual void OnAdFailedToShowImpl(string unitId, IAdErrorClient error) => throw new NotSupportedException();

    protected virtual void OnUserEarnedRewardImpl(string unitId, Reward reward) => throw new NotSupportedException();

    protected virtual void OnAdClosedImpl(string unitId) => throw new NotSupportedException();

    protected virtual void OnBannerDetailOpenedImpl(string unitId) => throw new NotSupportedException();

    protected virtual void OnBannerDetailClosedImpl(string unitId) => throw new NotSupportedException();

    /// <summary>
    /// The hook runs before Destroy, so it still finds the client usable. A hook that throws ends
    /// the step and Destroy is not reached, so overrides should let no exception out.
    /// </summary>
    private void ThenDestroy(string unitId, Action hook) => Detached(unitId, () =>
    {
        hook();
        Destroy(unitId);
    });

    /// <summary>
    /// The flag is tested when the step runs, not when the command is called, so a Destroy that ran
    /// in between is respected.
    /// </summary>
    private void UnlessDestroyed(string unitId, Action step) => Detached(unitId, () =>
    {
        if (!IsDestroyed)
            step();
    });

    private static void Detached(string unitId, Action step) => RunOnMainThread(unitId, step).Detach();

    /// <summary>
    /// Because the method is async, even the exception for an empty unit id ends up in the task.
    /// Checked in Detached instead, it would be thrown at the caller.
    /// </summary>
    private static async Task RunOnMainThread(string unitId, Action step)
    {
        Required(unitId, nameof(unitId));
        await MainThread.Switch();
        step();
    }

    private static string Required(string text, string name) =>
        Preconditions.CheckNotNullNotEmpty(text, $"{name} can not be null or empty.");
}
