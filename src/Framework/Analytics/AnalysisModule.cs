using Vantrel.Framework.Analytics.Sinks;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Analytics;

/// <summary>
/// The one object through which events, user properties, attribution and crash keys reach the sinks.
/// Everything waits for its start, which always ends, whatever fails on the way.
/// </summary>
[Module]
public sealed class AnalysisModule : ModuleBase, IAnalysisModule
{
    private readonly PeriodCondition _periods;
    private readonly PrivacyConsent _consent;
    private readonly NetworkWatcher _network = new();
    private IService<IAnalysisModule>[] _services = [];
    public AnalysisModule()
    {
        _periods = new(ModuleSetting?.PeriodicReportConfiguration ?? []);
        _consent = new(ModuleSetting?.PrivacySetting ?? new(), this, Logger);
    }

    public event Action<EventInfo>? OnSendEvent;
    public event Action<PropertyInfo>? OnSetUserProperty;
    public event Action<EventToken>? OnTrackEvent;
    public event Action<TrackedTransaction>? OnTrackTransaction;
    public event Action<RevenueEvent>? OnTrackRevenueEvent;
    public event Action<AdjustAdRevenue>? OnTrackAdjustAdRevenue;
    public event Action<CrashKey>? OnSetCrashKey;

    public override AnalysisSetting? ModuleSetting { get; } = SerializeSetting.LoadSetting<AnalysisSetting>();
    public override ILogger Logger => AnalysisLogger.Instance;

    protected override void Init() => Start().Detach();

    private async Task Start()
    {
        // The watch starts first, so that the kind of network is known when the events that wait for this start are sent.
        Log.Guard(_network.StartWatch);
        var profile = UserProfile.Initialize();
        profile.Detach();
        await Task.WhenAny(profile);
        _services =
        [
            new FacebookService(ModuleSetting?.FacebookSetting),
            new FirebaseService(ModuleSetting?.FirebaseSetting),
            new AdjustService(ModuleSetting?.AdjustSetting),
        ];
        foreach (var service in _services)
            Log.Guard(() => service.Init(this));
        IncidentalCoreEventClient.StartAnalysis(this);
        SetStatus(ModuleStatus.Initialized);
    }

    private void WhenReady(Action operation)
    {
        Run().Detach();

        async Task Run()
        {
            if (!InitSucceed)
                await InitTask;
            operation();
        }
    }

    public ICondition CreateCondition(ConditionFilter? filter) => filter is null ? this : new DynamicCondition(this, filter);

    public void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters) =>
        Send(null, eventName, isSensitivity, parameters);

    public void SendEvent(string eventName, params EventParameter[] parameters) => Send(null, eventName, false, parameters);

    private void Send(ConditionFilter? filter, string eventName, bool isSensitivity, EventParameter[] parameters) => WhenReady(() =>
    {
        if (!_periods.Admits(eventName))
            return;
        var info = new EventInfo(
            eventName,
            isSensitivity,
            [.. parameters, ("lib_net_status", _network.GetNetwork()), ("lib_event_timestamp", Clock.UnixMilliseconds)]);
        foreach (var sink in Sinks(filter))
            sink.OnSendEvent(info);
        OnSendEvent?.Invoke(info);
    });

    public void SetUserProperty(string key, string value) => Set(null, new(key, value));

    private void Set(ConditionFilter? filter, PropertyInfo property) => WhenReady(() =>
    {
        foreach (var sink in Sinks(filter))
            sink.OnSetUserProperty(property);
        OnSetUserProperty?.Invoke(property);
    });

    private IEnumerable<IAnalysisService> Sinks(ConditionFilter? filter) =>
        _services.OfType<IAnalysisService>().Where(sink => filter?.Invoke(sink.Platform) ?? true);

    public void TrackEvent(string eventToken) => WhenReady(() => OnTrackEvent?.Invoke(new(eventToken)));

    public void TrackTransaction(string transactionId, string eventToken, double revenue, string currency) =>
        WhenReady(() => OnTrackTransaction?.Invoke(new(transactionId, eventToken, revenue, currency)));

    public void TrackRevenue(string eventToken, double revenue, string currency) =>
        WhenReady(() => OnTrackRevenueEvent?.Invoke(new(eventToken, revenue, currency)));

    public void TrackAdRevenue(AdjustAdRevenue adRevenue) => WhenReady(() => OnTrackAdjustAdRevenue?.Invoke(adRevenue));

    public void SetCrashKey(string key, string value) => WhenReady(() => OnSetCrashKey?.Invoke(new(key, value)));

    public void SetUserId(string identifier) =>
        WhenReady(() => _services.OfType<ICrashService>().ToList().ForEach(sink => sink.OnSetUserId(identifier)));

    public bool PrivacyIsRefused
    {
        get => _consent.IsRefused;
        set => _consent.IsRefused = value;
    }

    public float PrivacyAgreedVersion => _consent.AgreedVersion;
    public float PrivacyVersion => _consent.Version;

    public IPrivacyWeb? LoadPrivacyWeb() => _consent.LoadPanel();

    public IPrivacyWeb? OpenPrivacyWeb(PrivacyAgreementType privacyAgreementType) => _consent.OpenPanel(privacyAgreementType);

    public void ReleasePrivacyWeb() => _consent.ReleasePanel();

    private sealed class DynamicCondition(AnalysisModule module, ConditionFilter filter) : ICondition
    {
        public void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters) =>
            module.Send(filter, eventName, isSensitivity, parameters);

        public void SetUserProperty(string key, string value) => module.Set(filter, new(key, value));
    }
}

/// <summary>Knows the kind of network that the machine is on, once the system has reported it.</summary>
internal sealed class NetworkWatcher
{
    private volatile string? _currentNetworkType;

    public void StartWatch() => FirebaseUtil.Sdk.WatchNetwork(OnNetworkChanged);

    private void OnNetworkChanged(string networkDescription) => _currentNetworkType = networkDescription;

    public string? GetNetwork() => _currentNetworkType;
}
