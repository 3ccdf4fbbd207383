using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.Analytics.Sinks;

/// <summary>A sink for attribution: the events and revenues by which an advertising campaign is judged.</summary>
internal interface IAttributionService
{
    void OnTrackEvent(EventToken token);

    void OnTrackTransaction(TrackedTransaction transaction);

    void OnTrackRevenueEvent(RevenueEvent revenue);

    void OnTrackAdRevenue(AdjustAdRevenue adRevenue);
}

/// <summary>
/// Passes the module's attribution events on. It needs no queue, because the module holds them back until this service has started.
/// </summary>
internal sealed class AdjustService(AdjustSetting? setting) : ServiceBase<IAnalysisModule>, IAttributionService
{
    public override ServiceSetting? ServiceSetting => setting;
    public override ILogger Logger { get; } = new AdjustLogger(setting);

    private static IAttributionSdk Sdk => Devices.Get<IAttributionSdk>(static () => new LocalAttributionSdk());

    protected override void Init(IAnalysisModule module)
    {
        Sdk.Start(new(setting!.AppToken, Checked(setting.AdjustEnvironment), Checked(setting.AdjustLogLevel), ReportAttribution)
        {
            SendInBackground = true,
            EventBuffering = false,
            LaunchDeferredDeeplink = true,
        });
        module.OnTrackEvent += OnTrackEvent;
        module.OnTrackTransaction += OnTrackTransaction;
        module.OnTrackRevenueEvent += OnTrackRevenueEvent;
        module.OnTrackAdjustAdRevenue += OnTrackAdRevenue;
        SetStatus(ServiceStatus.Initialized);
        PassPushToken().Detach();
    }

    private static T Checked<T>(T value) where T : struct, Enum =>
        Enum.IsDefined(value) ? value : throw new ArgumentOutOfRangeException(typeof(T).Name);

    private static async Task PassPushToken()
    {
        if (await FirebaseUtil.Init() != InitResult.Success)
            return;
        // WhenAny waits for the request without throwing if it fails.
        var request = await Task.WhenAny(FirebaseUtil.Sdk.GetPushToken());
        if (request is { Exception: null, IsCanceled: false, Result: { } token })
            Sdk.SetDeviceToken(token);
    }

    private void ReportAttribution(AdjustAttribution found) => Module.SendEvent(
        "adjust_deeplink", ("network", found.Network), ("campaign", found.Campaign), ("adgroup", found.Adgroup),
        ("creative", found.Creative), ("trackerName", found.TrackerName), ("trackerToken", found.TrackerToken));

    public void OnTrackEvent(EventToken token)
    {
        Logger.Info($"TRACK_EVENT : {token}");
        Sdk.TrackEvent(token.Token);
    }

    public void OnTrackTransaction(TrackedTransaction transaction)
    {
        Logger.Info($"TRACK_TRANSACTION : {transaction}");
        Sdk.TrackEvent(transaction.EventToken, transaction.Revenue, transaction.Currency, transaction.TransactionId);
    }

    public void OnTrackRevenueEvent(RevenueEvent revenue)
    {
        Logger.Info($"TRACK_REVENUE_EVENT : {revenue}");
        Sdk.TrackEvent(revenue.EventToken, revenue.Value, revenue.Currency);
    }

    public void OnTrackAdRevenue(AdjustAdRevenue adRevenue)
    {
        Sdk.TrackAdRevenue(adRevenue);
        Logger.Debug("Track ad adRevenue by adjust!");
    }
}
