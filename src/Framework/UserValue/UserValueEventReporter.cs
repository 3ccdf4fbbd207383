/*
 * Feeds ad and purchase revenue into three collectors, one for ads, one for purchases and one for
 * both, and single impressions into an optional fourth. Init launches Start, which waits for the
 * remote configuration, replaces the stored conditions if the fetch succeeded, binds the
 * collectors and subscribes to revenue last. From then on, sent events and the minute tick also
 * drive the three collectors. The tick comes from the component that InstallTicker creates, so
 * InstallTicker has to be called as well as Init.
 */
using System.Text.Json;
using Vantrel.Framework.Analytics;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>Turns the revenue that a player brings, by ads, by purchases and by both, into remotely configured events.</summary>
[Extension]
public sealed class UserValueEventReporter : IExtension
{
    /// <summary>
    /// Ad revenue arrives in millionths of a currency unit, so 2,500 micros become 0.0025.
    /// </summary>
    private const double Micro = 0.000001;

    /// <summary>
    /// InstallTicker hands this event to the ticker and Subscribe listens to it, so both must use
    /// the same instance; either may come first.
    /// </summary>
    private static readonly HostLocal<GameEvent> _everyMinute = new(() => new());

    /// <summary>
    /// Stays null when no thresholds could be read, and impressions then skip it.
    /// </summary>
    private ECpmCollector? _eCpm;

    public ExtensionSetting? ExtensionSetting => Setting;

    /// <summary>Missing only in an extension that the kernel never starts.</summary>
    private UserValueEventSetting Setting { get; } = SerializeSetting.LoadSetting<UserValueEventSetting>()!;

    private ILogger Logger { get; } = new UserValueEventLogger();

    private Outlets Outlets => field ??= Outlets.Resolve(Logger);

    private Collector AdCollector => field ??= new(Setting.UserValueRecordStoragePath, Setting.UserValueConditionsStoragePath, Outlets);

    private Collector IAPCollector => field ??= new(Setting.IAPRecordStoragePath, Setting.IAPConditionsStoragePath, Outlets);

    private Collector MixCollector => field ??= new(Setting.MixRecordStoragePath, Setting.MixConditionsStoragePath, Outlets);

    public static void InstallTicker() => MonoUtil.Install(_everyMinute.Value);

    /// <summary>
    /// Start runs on after Init returns, so an exception in it does not reach Init's caller.
    /// </summary>
    public void Init() => Start().Detach();

    private async Task Start()
    {
        var remote = D.Resolve<IRemoteConfig>()
            ?? throw new InvalidOperationException("Revenue events need the remote configuration module.");
        // Any other result skips the replacement, and the collectors go on with the conditions
        // they have stored.
        if (await remote.GetFetchResultAsync() == RemoteConfig.FetchResult.Success)
        {
            ReplaceConditions(AdCollector, remote.GetValue(Setting.RemoteConfigKey));
            ReplaceConditions(IAPCollector, remote.GetValue(Setting.IAPRemoteConfigKey));
            ReplaceConditions(MixCollector, remote.GetValue(Setting.MixRemoteConfigKey));
        }

        // Unlike the three lists above, the thresholds are read whatever the fetch result was.
        if (Parse<ECpmCondition>(remote.GetValue(Setting.ECpmRemoteConfigKey)) is { } thresholds)
            _eCpm = new(Setting.ECpmRecordStoragePath, thresholds, Outlets);
        // Binding follows the replacement, so it works on the new conditions, and precedes
        // Subscribe, so no revenue reaches an unbound collector.
        ForEach(collector => collector.Bind());
        Subscribe();
    }

    private void ReplaceConditions(Collector collector, IConfigValue value)
    {
        collector.DeleteConditions();
        // When Parse gives null, an empty list is added, so the deletion is still committed and no
        // condition remains.
        collector.AddConditions(Parse<List<UserValueCondition>>(value) ?? []);
        collector.CommitConditions();
    }

    private T? Parse<T>(IConfigValue value) where T : class
    {
        Logger.Debug("UacTest:Json" + value.StringValue);
        try
        {
            // Only a JsonException becomes null; any other exception leaves Start before it
            // subscribes.
            return JsonMap.Read<T>(value.StringValue);
        }
        catch (JsonException error)
        {
            Logger.Error(error);
            return null;
        }
    }

    private void ForEach(Action<Collector> action) => Array.ForEach([AdCollector, IAPCollector, MixCollector], action);

    private void Subscribe()
    {
        AdRevenueFeed.Instance.Impression += OnImpression;
        // This handler serves attribution alone; the collectors get their ad revenue from
        // Impression.
        AdRevenueFeed.Instance.Paid += paid => Outlets.Attribution?.TrackAdRevenue(
            new("applovin_max_sdk", (float)(paid.Micros * Micro), paid.Currency, paid.Network, paid.Unit, paid.Placement));
        Logger.Info("Register Mediation Ad Revenue");
        // Without a purchasing module only the purchase handler is missing, and ad revenue is
        // still counted.
        if (D.Resolve<IPurchasing>() is { } purchasing)
            purchasing.RevenuePaid += (_, paid) => OnPurchase(paid);
        else
            Logger.Error("IPurchasing 获取失败");
        // A condition may name an event that activates it, so each sent event is offered to all
        // three collectors.
        Outlets.Analysis.OnSendEvent += info => ForEach(collector => collector.CheckActive(info.EventName));
        // Values waiting for their report window can go out on the tick, without new revenue to
        // trigger them.
        _everyMinute.Value.AddListener(() => ForEach(collector => collector.CheckReportTime()));
    }

    private void OnImpression(AdFormat adStyle, int platform, long micros)
    {
        var revenue = micros * Micro;
        Logger.Debug($"Revenue : Mediation :{adStyle} : {revenue}");
        // An undefined format throws while the arguments are evaluated, before any collector has
        // counted the impression.
        HandleAdRevenuePaid(revenue, Enum.IsDefined(adStyle) ? adStyle : throw new ArgumentOutOfRangeException(nameof(adStyle)), platform);
    }

    private void HandleAdRevenuePaid(double revenue, AdFormat adFormat, int platform)
    {
        Logger.Debug("UacTest:HandleAdRevenuePaid,curPlatform：" + platform);
        // A negative amount is dropped before all collectors, while zero passes.
        if (revenue < 0)
        {
            Logger.Warn($"RevenueWarn : {revenue}");
            return;
        }

        AdCollector.Collect(revenue, platform);
        MixCollector.Collect(revenue, platform);
        _eCpm?.Collect(revenue, adFormat);
    }

    private void OnPurchase(RevenuePaidEventArgs paid)
    {
        Logger.Debug($"Revenue : Purchasing : {paid.IsoCurrencyCode} : {paid.Revenue}");
        IAPCollector.Collect((double)paid.Revenue, RevenueInfo.Purchase);
        // The mixed sum takes the same amount again: an ad of 0.02 and a purchase of 4.99 add 5.01
        // to it.
        MixCollector.Collect((double)paid.Revenue, RevenueInfo.Purchase);
    }
}

/// <summary>The remote keys and the files of the four revenue counters: ads, purchases, both together, and single impressions.</summary>
public sealed class UserValueEventSetting : ExtensionSetting
{
    public string RemoteConfigKey { get; set; } = "user_value_event_config";
    public string UserValueRecordStoragePath { get; set; } = "UserValueRecord";
    public string UserValueConditionsStoragePath { get; set; } = "UserValueConditions";

    public string IAPRemoteConfigKey { get; set; } = "user_value_iap_config";
    public string IAPRecordStoragePath { get; set; } = "D_Storage_IAPRecord";
    public string IAPConditionsStoragePath { get; set; } = "D_Storage_IAPConditions";

    public string MixRemoteConfigKey { get; set; } = "user_value_iaap_config";
    public string MixRecordStoragePath { get; set; } = "D_Storage_MixRecord";
    public string MixConditionsStoragePath { get; set; } = "D_Storage_MixConditions";

    /// <summary>
    /// Needs no conditions file, because the thresholds are read from the remote configuration at
    /// each start.
    /// </summary>
    public string ECpmRemoteConfigKey { get; set; } = "ecpm_event_config";
    public string ECpmRecordStoragePath { get; set; } = "D_Storage_ECpmRecord";
}

/// <summary>The logger of the revenue events.</summary>
internal sealed class UserValueEventLogger() : ModuleLogger("D_USER_VALUE_EVENT", LevelOf<UserValueEventSetting>());
