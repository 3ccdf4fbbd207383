using System.Text.Json;
using Vantrel.Framework.Kernel;
using Vantrel.Framework.Purchasing;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Reporting;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.UserValue;

/// <summary>Turns the revenue that a player brings, by ads, by purchases and by both, into remotely configured events.</summary>
public sealed class UserValueEventReporter : IExtension
{
    private const double Micro = 0.000001;

    private static readonly HostLocal<GameEvent> _everyMinute = new(() => new());
    private readonly UserValueEventSetting? _setting = SerializeSetting.LoadSetting<UserValueEventSetting>();

    public ExtensionSetting? ExtensionSetting => _setting;

    public static void InstallTicker() => MinuteTicker.Install(_everyMinute.Value);

    public void Init() => new Counters(_setting!, Outlets.Resolve(ModuleLogger.For<UserValueEventSetting>("D_USER_VALUE_EVENT"))).Start().Detach();

    private sealed class Counters(UserValueEventSetting setting, Outlets outlets)
    {
        private readonly Collector _ads = new(setting.Ads, outlets);
        private readonly Collector _purchases = new(setting.Purchases, outlets);
        private readonly Collector _mix = new(setting.Mix, outlets);
        private ECpmCollector? _eCpm;

        private ILogger Logger => outlets.Logger;

        public async Task Start()
        {
            var remote = D.Resolve<IRemoteConfig>() ?? throw new InvalidOperationException("Revenue events need the remote configuration module.");
            if (await remote.GetFetchResultAsync() == RemoteConfig.FetchResult.Success)
                ForEach(collector => collector.ReplaceConditions(Read<List<UserValueCondition>>(remote, collector.RemoteConfigKey) ?? []));
            if (Read<ECpmCondition>(remote, setting.ECpmRemoteConfigKey) is { } thresholds)
                _eCpm = new(setting.ECpmRecordStoragePath, thresholds, outlets);
            ForEach(collector => collector.Bind());
            Subscribe();
        }

        private void ForEach(Action<Collector> action) => Array.ForEach([_ads, _purchases, _mix], action);

        private T? Read<T>(IRemoteConfig remote, string key) where T : class
        {
            var text = remote.GetValue(key).StringValue;
            Logger.Debug("UacTest:Json" + text);
            try
            {
                return JsonMap.Read<T>(text);
            }
            catch (JsonException error)
            {
                Logger.Error(error);
                return null;
            }
        }

        private void Subscribe()
        {
            AdRevenueFeed.Instance.Impression += OnImpression;
            AdRevenueFeed.Instance.Paid += paid => outlets.Attribution?.TrackAdRevenue(
                new("applovin_max_sdk", (float)(paid.Micros * Micro), paid.Currency, paid.Network, paid.Unit, paid.Placement));
            Logger.Info("Register Mediation Ad Revenue");
            if (D.Resolve<IPurchasing>() is { } purchasing)
                purchasing.RevenuePaid += (_, paid) => OnPurchase(paid);
            else
                Logger.Error("IPurchasing 获取失败");
            outlets.Analysis.OnSendEvent += info => ForEach(collector => collector.CheckActive(info.EventName));
            _everyMinute.Value.AddListener(() => ForEach(collector => collector.CheckReportTime()));
        }

        private void OnImpression(AdFormat adStyle, int platform, long micros)
        {
            var revenue = micros * Micro;
            Logger.Debug($"Revenue : Mediation :{adStyle} : {revenue}");
            if (!Enum.IsDefined(adStyle))
                throw new ArgumentOutOfRangeException(nameof(adStyle));
            Logger.Debug("UacTest:HandleAdRevenuePaid,curPlatform：" + platform);
            if (revenue < 0)
            {
                Logger.Warn($"RevenueWarn : {revenue}");
                return;
            }
            _ads.Collect(revenue, platform);
            _mix.Collect(revenue, platform);
            _eCpm?.Collect(revenue, adStyle);
        }

        private void OnPurchase(RevenuePaidEventArgs paid)
        {
            Logger.Debug($"Revenue : Purchasing : {paid.IsoCurrencyCode} : {paid.Revenue}");
            _purchases.Collect((double)paid.Revenue, RevenueInfo.Purchase);
            _mix.Collect((double)paid.Revenue, RevenueInfo.Purchase);
        }
    }
}
