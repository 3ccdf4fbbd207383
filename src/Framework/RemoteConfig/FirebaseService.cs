using Vantrel.Framework.Kernel;
using Vantrel.Framework.Sdks;
using Vantrel.Framework.Utilities;

namespace Vantrel.Framework.RemoteConfig;

/// <summary>The backend as a source: it is given the defaults, fetches once and activates what came.</summary>
internal sealed class FirebaseService(RemoteConfigSetting? moduleSetting) : RemoteConfigService(RemoteSource.Firebase)
{
    public override FirebaseSetting? ServiceSetting => moduleSetting?.FirebaseSetting;
    public override ILogger Logger { get; } = new LoggerBase(RemoteConfigLogger.Instance, "FIREBASE", moduleSetting?.FirebaseSetting);

    private static IRemoteConfigSdk Sdk => Devices.Get<IRemoteConfigSdk>(static () => new LocalRemoteConfigSdk());

    public override IConfigValue OnGetConfigValue(string key) => Sdk.GetValue(key);

    protected override async Task<FetchResult> Fetch(RemoteConfigSetting setting)
    {
        var isAvailable = await FirebaseUtil.Init() == InitResult.Success;
        SetStatus(isAvailable ? ServiceStatus.Initialized : ServiceStatus.InitializeFailed);
        if (!isAvailable)
            return FetchResult.Failure;
        await Sdk.SetDefaults(setting.DefaultTexts());
        await FetchDataAsync(D.IsInnerDebug && setting.Debug ? TimeSpan.Zero : ServiceSetting!.CacheExpirationTimeSpan);
        return await FetchComplete();
    }

    private async Task FetchDataAsync(TimeSpan cacheExpiration)
    {
        Logger.Debug($"Fetching CacheExpiration {cacheExpiration}");
        Logger.Info("Fetching data...");
        var fetch = await Task.WhenAny(Sdk.Fetch(cacheExpiration));
        if (fetch.IsCanceled)
            Logger.Info("Fetch canceled.");
        else if (fetch.Exception is not null)
            Logger.Info("Fetch encountered an error.");
        else
            Logger.Info("Fetch completed successfully!");
    }

    private async Task<FetchResult> FetchComplete()
    {
        if (Sdk.LastFetch.Status != FetchStatus.Success)
            return ReportFailure(Sdk.LastFetch);
        await Task.WhenAny(Sdk.Activate());
        Logger.Info($"Remote data loaded and ready (last fetch time {Sdk.LastFetch.FetchTime}).");
        LogValues(Sdk.Keys);
        return FetchResult.Success;
    }

    private FetchResult ReportFailure(FetchInfo fetch)
    {
        if (fetch.Status == FetchStatus.Pending)
            Logger.Info("Latest Fetch call still pending.");
        else if (fetch.Reason == FetchFailureReason.Throttled)
            Logger.Info($"Fetch throttled until {fetch.ThrottledEndTime}");
        else if (fetch.Reason == FetchFailureReason.Error)
            Logger.Info("Fetch failed for unknown reason");
        return FetchResult.Failure;
    }
}
