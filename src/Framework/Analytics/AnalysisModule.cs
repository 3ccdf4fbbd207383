using Vantrel.Framework.Analytics.Records;
using Vantrel.Framework.Analytics.Sinks;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Privacy;
using Vantrel.Framework.Reporting;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Analytics;

/// <summary>
/// The one object through which events, user properties, attribution and crash keys reach the sinks.
/// Everything waits for its start, which always ends, whatever fails on the way.
/// </summary>
public sealed class AnalysisModule : ModuleBase, IAnalysis, IAttribution, ICrash, IPrivacy
{
    private readonly PeriodCondition _periods;
    private readonly PrivacyConsent _consent;
    private IService<AnalysisModule>[] _services = [];
    private volatile string? _network;

    public AnalysisModule()
    {
        _periods = new(ModuleSetting?.PeriodicReportConfiguration ?? []);
        _consent = new(ModuleSetting?.PrivacySetting ?? new(), this, Logger);
    }

    public event Action<EventInfo>? OnSendEvent;
    public event Action<UserProperty>? OnSetUserProperty;
    public event Action<EventToken>? OnTrackEvent;
    public event Action<TrackedTransaction>? OnTrackTransaction;
    public event Action<RevenueEvent>? OnTrackRevenueEvent;
    public event Action<AdjustAdRevenue>? OnTrackAdjustAdRevenue;
    public event Action<CrashKey>? OnSetCrashKey;

    public override AnalysisSetting? ModuleSetting { get; } = SerializeSetting.LoadSetting<AnalysisSetting>();
    public override ILogger Logger { get; } = ModuleLogger.For<AnalysisSetting>("D_ANALYSIS");

    protected override void Init() => Start().Detach();

    private async Task Start()
    {
        // Asked first, so that the answer is there for the events that have been waiting for this start.
        Log.Guard(() => FirebaseUtil.Sdk.WatchNetwork(network => _network = network));
        var profile = UserProfile.Initialize();
        profile.Detach();
        await Task.WhenAny(profile);
        _services =
        [
            new FacebookService(ModuleSetting?.FacebookSetting, Logger),
            new FirebaseService(ModuleSetting?.FirebaseSetting, Logger),
            new AdjustService(ModuleSetting?.AdjustSetting, Logger),
        ];
        foreach (var service in _services)
            Log.Guard(() => service.Init(this));
        UserProfile.ReportInstall(this);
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

    public IAnalysisCondition CreateCondition(Func<AnalysisPlatform, bool>? filter) => filter is null ? this : new DynamicCondition(this, filter);

    public void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters) => Send(null, eventName, isSensitivity, parameters);

    public void SendEvent(string eventName, params EventParameter[] parameters) => Send(null, eventName, false, parameters);

    private void Send(Func<AnalysisPlatform, bool>? filter, string eventName, bool isSensitivity, EventParameter[] parameters) => WhenReady(() =>
    {
        if (!_periods.Admits(eventName))
            return;
        var info = new EventInfo(eventName, isSensitivity, [.. parameters, ("lib_net_status", _network), ("lib_event_timestamp", Clock.UnixMilliseconds)]);
        foreach (var sink in Sinks(filter))
            sink.Receive(info);
        OnSendEvent?.Invoke(info);
    });

    public void SetUserProperty(string key, string value) => Set(null, new(key, value));

    private void Set(Func<AnalysisPlatform, bool>? filter, UserProperty property) => WhenReady(() =>
    {
        foreach (var sink in Sinks(filter))
            sink.Receive(property);
        OnSetUserProperty?.Invoke(property);
    });

    private IEnumerable<AnalysisServiceBase> Sinks(Func<AnalysisPlatform, bool>? filter) =>
        _services.OfType<AnalysisServiceBase>().Where(sink => filter?.Invoke(sink.Platform) ?? true);

    public void TrackEvent(string eventToken) => WhenReady(() => OnTrackEvent?.Invoke(new(eventToken)));

    public void TrackTransaction(string transactionId, string eventToken, double revenue, string currency) =>
        WhenReady(() => OnTrackTransaction?.Invoke(new(transactionId, eventToken, revenue, currency)));

    public void TrackRevenue(string eventToken, double revenue, string currency) => WhenReady(() => OnTrackRevenueEvent?.Invoke(new(eventToken, revenue, currency)));

    public void TrackAdRevenue(AdjustAdRevenue adRevenue) => WhenReady(() => OnTrackAdjustAdRevenue?.Invoke(adRevenue));

    public void SetCrashKey(string key, string value) => WhenReady(() => OnSetCrashKey?.Invoke(new(key, value)));

    public void SetUserId(string identifier) => WhenReady(() => _services.OfType<FirebaseService>().Single().SetUserId(identifier));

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

    private sealed class DynamicCondition(AnalysisModule module, Func<AnalysisPlatform, bool> filter) : IAnalysisCondition
    {
        public void SendEvent(string eventName, bool isSensitivity, params EventParameter[] parameters) => module.Send(filter, eventName, isSensitivity, parameters);

        public void SetUserProperty(string key, string value) => module.Set(filter, new(key, value));
    }
}
