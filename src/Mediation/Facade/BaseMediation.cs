/*
 * Runs two chains side by side and joins them before the networks start. InitializeAsync starts
 * CoreStage, which yields the platform settings, and the consent gathering, which starts the
 * plug-ins once ads are allowed. The plug-in chain waits on _platformSettings, so either chain may
 * finish first. Its result fills _supportedPlatforms and moves State, which the load methods check
 * before they hand a request to Api. InitializeUmpModule can be called again later to retry after
 * a refused consent or a failed start.
 */
using Vantrel.Mediation.Ads;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Configuration.Server;
using Vantrel.Mediation.Consent;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Requests.Logics;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Facade;

/// <summary>
/// Starts the mediation (the consent and then the plug-in, and beside them the core), and takes the game's loads, which it
/// refuses until that start has succeeded.
/// </summary>
public abstract class BaseMediation
{
    private const string TestRunnerPackage = "com.OrrinTestRunner.OrrinTestRunner";

    private readonly bool _testMode = Machine.IsTestBuild || IsOrrinTestRunnerPackage();
    /// <summary>
    /// Read once at construction, before CoreStage marks the first open as done, so the core and
    /// the consent work with the same answer.
    /// </summary>
    private readonly bool _firstOpen = AdPrefs.IsFirstOpen();
    /// <summary>
    /// Joins the two chains: the core sets it, and the plug-in start waits for it.
    /// </summary>
    private readonly Completion<PlatformSettings> _platformSettings = new();
    private readonly CoreStage _coreStage;
    private readonly DomainDistributionImpl _domainDistribution = new();

    /// <summary>
    /// The order matters, because ProvideLogic takes the first producer that returns a logic and
    /// does not ask those after it.
    /// </summary>
    private readonly ILogicProducer[] _logicCreators =
    [
        new BnbLogicProducer(), new BnbCsLogicProducer(), new CsMaxV5LogicProducer(), new CsMaxV7LogicProducer(),
        new CsV10LogicProducer(), new CsV11LogicProducer(), new ParallelLogicProducer(),
    ];
    /// <summary>
    /// Empty until StartNetworks returns, so before that no platform counts as supported and
    /// GetPlatformClient gives null.
    /// </summary>
    private OrderedDictionary<Platform, IPlatformClient> _supportedPlatforms = [];
    private IMediationApi? _apiDelegate;
    private Action<Platform[]>? _initializedCallback;
    private bool _initializeCalled;
    /// <summary>
    /// CoreStage reads it as soon as InitializeAsync runs, so it must be set before that call for
    /// the exception log to be installed.
    /// </summary>
    private bool _debugMode;

    protected BaseMediation()
    {
        // The same manager serves both objects: the core reads the cached configuration from it,
        // and the api refreshes through it. CacheFilePath is ready here because property
        // initializers run before the constructor body.
        var configManager = new MediationConfigManager(CacheFilePath);
        PlainApi = new MediationApiImpl(configManager);
        _coreStage = new CoreStage(this, configManager);
    }

    public enum MediationState { NotInitialized, Initializing, Initialized, InitializeFailed }

    /// <summary>
    /// Starts as NotInitialized, the enum's zero value, and is changed only by
    /// InitializeAdsPluginsModuleAsync.
    /// </summary>
    public MediationState State { get; private set; }
    public MediationBehavior Context { get; } = MediationBehavior.Instance;
    public string CacheFilePath { get; } = Files.PathOf("_cache_m");
    public string PhoneMonitorConfigFilePath { get; } = Files.PathOf("_monitor_config_m.json");
    public string AppId => _coreStage.AppId;
    public MediationApiImpl PlainApi { get; }
    /// <summary>
    /// A delegate set through SetApiDelegate takes over the loads, while PlainApi still holds the
    /// configuration.
    /// </summary>
    public IMediationApi Api => _apiDelegate ?? PlainApi;

    public static bool IsOrrinTestRunnerPackage() => Machine.Current.AppId == TestRunnerPackage;

    public bool TestModeOrNot() => _testMode;

    public bool IsDebugMode() => _debugMode;

    public void SetDebugMode(bool debug) => _debugMode = debug;

    public void SetApiDelegate(MergeMediationApi api) => _apiDelegate = api;

    public bool IsInitialSucceed() => State == MediationState.Initialized;

    /// <summary>
    /// A failed start counts as complete too, so use IsInitialSucceed to learn whether loads are
    /// accepted.
    /// </summary>
    public bool IsInitialComplete() => State is MediationState.Initialized or MediationState.InitializeFailed;

    /// <summary>Only the first call counts; a later one's callback is dropped.</summary>
    public void InitializeAsync(Action<Platform[]>? onCompleted = null)
    {
        MainThread.Check();
        if (_initializeCalled)
            return;
        _initializeCalled = true;
        _initializedCallback = onCompleted;
        L.I("InitializeAsync -> 开始");
        // Not awaited, so the consent does not wait for the core. The core runs on this thread up
        // to its first real wait before the next line is reached.
        InitializeCoreModuleAsync().Detach();
        InitializeUmpModule(fromInitialize: true);
    }

    /// <summary>
    /// The settings are set only when Run returns, and the plug-in start goes no further than its
    /// wait until then.
    /// </summary>
    private async Task InitializeCoreModuleAsync() => _platformSettings.TrySet(await _coreStage.Run(_firstOpen));

    /// <summary>Gathers consent, and starts the plug-in if ads are then allowed.</summary>
    public void InitializeUmpModule(bool fromInitialize)
    {
        // Without InitializeAsync the core has not been started, and the plug-in start would wait
        // for settings that nobody supplies.
        if (!_initializeCalled)
            return;
        var prefix = fromInitialize ? "InitializeAsync " : "";
        var consent = UmpController.Instance;
        L.I(prefix + "初始化UMP模块 -> 开始");
        consent.GatherConsent(_firstOpen, error =>
        {
            L.I($"{prefix}初始化UMP模块 -> 结束(结果 => canRequestAd={consent.CanRequestAds}, consentStatus={consent.ConsentStatus}, "
                + $"errorCode={error?.ErrorCode}, errorMsg={error?.Message})");
            // The pattern covers both states, so ads must be allowed in either case. A start that
            // is under way or has succeeded is left alone, while a failed one may be tried again.
            if (consent.CanRequestAds && State is MediationState.NotInitialized or MediationState.InitializeFailed)
                InitializeAdsPluginsModuleAsync().Detach();
        });
    }

    private async Task InitializeAdsPluginsModuleAsync()
    {
        // Set before the first wait, so a consent result that arrives during the start does not
        // begin a second one.
        State = MediationState.Initializing;
        await PluginStage.InitializePlugins(_testMode, _debugMode);
        // The wait for the settings comes first, and the networks start only with its result.
        _supportedPlatforms = await PluginStage.StartNetworks(await _platformSettings.Wait());
        // One started network is enough for success; only an empty result is a failure.
        State = _supportedPlatforms.Count > 0 ? MediationState.Initialized : MediationState.InitializeFailed;
        L.I($"InitializeAsync 初始化AdsPlugins模块[AdsSdk] -> 结束({(IsInitialSucceed() ? "状态为初始化成功" : "状态为初始化失败，无成功平台")})");
        L.I("InitializeAsync -> 结束");
        var callback = _initializedCallback;
        // Cleared before the call, so the game is told once. After a failed start it has already
        // received an empty array, and a later successful retry does not call it again.
        _initializedCallback = null;
        callback?.Invoke([.. _supportedPlatforms.Keys]);
    }

    public Task LoadMonitorConfig() => _coreStage.LoadMonitorConfig();

    public IPlatformClient? GetPlatformClient(Platform platform) => _supportedPlatforms.GetValueOrDefault(platform);

    /// <summary>Whether the network has started.</summary>
    public bool IsPlatformSupported(Platform platform) => _supportedPlatforms.ContainsKey(platform);

    /// <summary>
    /// Support is fixed by the start, but the status is asked afresh on each call, so a supported
    /// platform can still be refused here.
    /// </summary>
    public bool IsPlatformRunning(Platform platform) => IsPlatformSupported(platform) && platform.GetStatus() == PlatformStatus.Running;

    /// <summary>Whether a load may ask the network's sources.</summary>
    public bool Valid(Platform platform) => IsPlatformRunning(platform);

    /// <summary>
    /// Select is lazy, so producers run only up to the first match. BnbLogic is the fallback when
    /// none of them returns a logic.
    /// </summary>
    public IControllerLogic ProvideLogic(RequestParameter parameter, IRequestTransformer transformer) =>
        _logicCreators.Select(producer => producer.ProductLogic(parameter, transformer)).FirstOrDefault(logic => logic is not null)
        ?? new BnbLogic(parameter, transformer);

    // Put together as text, because UriBuilder takes a host with a port for an IPv6 address.
    public Uri GetRemoteUrl()
    {
        // Two ids are in play: the query carries the mediation's AppId, which is empty until the
        // core has read the settings, while the domain is chosen by the application's own id.
        var query = new MediationParameter(AppId, LanguageUtil.GetLanguageCode()).ToGetParameters();
        return new Uri($"https://{_domainDistribution.DistributeDomain(Machine.Current.AppId)}/Api/getConfigList?{query}");
    }

    public void LoadBanner(
        string? scene, string placementId, ADSize? adSize, ADPosition adPosition, Action<SessionResult>? onSessionCallback)
    {
        // A null size falls back to ADSize.Banner.
        var parameter = new BannerRequestParameter(scene, placementId) { Size = adSize ?? ADSize.Banner, Position = adPosition };
        if (Admit(parameter, onSessionCallback))
            Api.LoadBanner(parameter, onSessionCallback);
    }

    public IAdPopper LoadInterstitial(
        string? scene, string placementId, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback,
        IReadOnlyDictionary<string, object>? extraParams = null)
    {
        var parameter = new RequestParameter(ADStyle.Interstitial, scene, placementId);
        parameter.MergeExtraParams(extraParams);
        // A refused load still returns a popper, the shared empty one, so the caller need not test
        // for null.
        return Admit(parameter, onSessionCallback)
            ? Api.LoadInterstitial(parameter, onSingleLoadedEvent, onSessionCallback)
            : EmptyAdPopper.Instance;
    }

    public IAdPopper LoadReward(
        string? scene, string placementId, Action<IFullScreenAd>? onSingleLoadedEvent, Action<SessionResult>? onSessionCallback,
        IReadOnlyDictionary<string, object>? extraParams = null)
    {
        var parameter = new RequestParameter(ADStyle.Reward, scene, placementId);
        parameter.MergeExtraParams(extraParams);
        return Admit(parameter, onSessionCallback)
            ? Api.LoadReward(parameter, onSingleLoadedEvent, onSessionCallback)
            : EmptyAdPopper.Instance;
    }

    /// <summary>
    /// On refusal the callback runs before the load method returns, with NotInitMediation as the
    /// error.
    /// </summary>
    private bool Admit(RequestParameter parameter, Action<SessionResult>? onSessionCallback)
    {
        if (IsInitialSucceed())
            return true;
        onSessionCallback?.Invoke(SessionResult.WithFailed(MediationError.NotInitMediation, parameter));
        return false;
    }
}
