/*
 * Prepares what the mediation needs before any network starts, and returns the platform settings
 * that the plug-in start waits for. Run goes through the steps in order: first-open records,
 * database, settings, then a cached or default configuration, which it places in PlainApi. The
 * monitor file, if in use, is applied after that so that it wins. A fresh configuration is then
 * requested without waiting for it. Missing or unusable files throw, which ends Run before it
 * returns any settings.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Configuration.Server;
using Vantrel.Mediation.Monitoring;
using Vantrel.Mediation.Networks;
using Vantrel.Mediation.Persistence;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Reporting;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Facade;

/// <summary>The part of the start that needs no consent: settings, store, analytics and the configuration of this run.</summary>
internal sealed class CoreStage(BaseMediation mediation, MediationConfigManager configManager)
{
    /// <summary>
    /// Empty until LoadSettings has parsed the settings file.
    /// </summary>
    public string AppId { get; private set; } = "";

    public async Task<PlatformSettings> Run(bool firstOpen)
    {
        L.I("InitializeAsync 初始化Core模块 -> 开始");
        if (mediation.TestModeOrNot() && mediation.IsDebugMode())
            LogUnobservedExceptions();
        if (firstOpen)
            StatisticalFirstOpenTime();
        DatabaseHandler.SInstance.Init();
        MediationAnalyticApi.Proxy();
        // Must come before the default configuration is loaded, because LoadDefaultConfig compares
        // its app id with the AppId set here.
        var settings = await LoadSettings();
        // A cached configuration without controllers could match no placement, so it is passed
        // over like a missing one.
        var configuration = await configManager.GetCachedConfig() is { Controllers.Count: > 0 } cached ? cached : await LoadDefaultConfig();
        mediation.PlainApi.SetSessionData(configuration);
        // Runs after SetSessionData, because it replaces the session data set there.
        await LoadMonitorConfig();
        PluginManagerHelper.SetApplovinPlacementIds(configuration.Controllers);
        // Detached, so a slow or absent network does not hold up the start.
        mediation.PlainApi.RefreshMediationConfig().Detach();
        L.I("InitializeAsync 初始化Core模块 -> 结束");
        return settings;
    }

    private static void LogUnobservedExceptions()
    {
        static string Framed(string name, string text) => $"**********{name}**********\n{text}\n**********{name}**********\n\n";

        // The handler is added before Install, so it is in place when reporting begins. Exceptions
        // of other types are not logged by it.
        ExceptionHandler.Instance.ExceptionEvent += (type, condition, stackTrace) =>
        {
            if (type == ExceptionType.Unobserved)
                L.D($"ExceptionHandler::type={type}↓↓↓\n{Framed("condition", condition)}{Framed("stackTrace", stackTrace)}\n");
        };
        ExceptionHandler.Instance.Install();
    }

    private static void StatisticalFirstOpenTime()
    {
        // Taken once, so the stored time and the one in the event are equal.
        var now = GameTime.GetTimestamps();
        AdPrefs.SetNotFirstOpen();
        AdPrefs.SetFirstOpenTime(now);
        AnalysisModule.SendEvent("lib_ad_fot", new()
        {
            { "first_install_time", AppInfo.Device.AppFirstInstallTime },
            { "first_open_time", now },
        });
    }

    private async Task<PlatformSettings> LoadSettings()
    {
        var text = await LoadText(
            MediationResources.Settings,
            whenMissing: "Load config file failed for name ",
            whenEmpty: "mediation config file's content is null!");
        // The pattern fails for unreadable settings as well as for a null or empty app_id, and the
        // same error covers them.
        if (MediationJson.Read<PlatformSettings>(text) is not { AppId: { Length: > 0 } originId } settings)
            throw new InvalidDataException("app_id in mediation config file is null or empty.");
        // The parser picks the id out of the configured text, and its result can still be blank,
        // hence the second check.
        AppId = AppIdParser.GetAppId(originId);
        if (string.IsNullOrWhiteSpace(AppId))
            throw new ArgumentException($"app_id in mediation config file for {Environment.OSVersion.Platform} is null or whitespace");
        L.I("Mediation Appid : " + AppId);
        return settings;
    }

    private async Task<ResponseData> LoadDefaultConfig()
    {
        L.I("未发现Mediation缓存配置,读取缺省配置");
        var text = await LoadText(
            MediationResources.DefaultController,
            whenMissing: "Load default mediation config file failed for name ",
            whenEmpty: "Default mediation config file's content is null!");
        L.I("开始解析缺省Mediation配置");
        // Covers both a response that cannot be read and one without data.
        var data = MediationJson.Read<Response>(text)?.Data
            ?? throw new InvalidDataException("Default mediation config file parse failed!");
        // Guards against shipping a default configuration that belongs to another app than the
        // settings file.
        if (data.AppId != AppId)
            throw new InvalidDataException("Default mediation config file's appId is not matched settings file!");
        // Only the server may turn the Adx twins on.
        return data with { GlobalConfig = data.GlobalConfig with { AdxSwitchText = nameof(AdxSwitch.NONE) } };
    }

    /// <summary>
    /// Null means that the asset was not found and "" that it has no content; each gets its own
    /// message, and only the first names the asset.
    /// </summary>
    private static async Task<string> LoadText(string name, string whenMissing, string whenEmpty) =>
        await Assets.LoadAsync<string>(name) switch
        {
            null => throw new InvalidDataException(whenMissing + name),
            "" => throw new InvalidDataException(whenEmpty),
            var text => text,
        };

    /// <summary>While the ad monitor is on, its file replaces the configuration.</summary>
    public async Task LoadMonitorConfig()
    {
        // With the monitor off the session data stays as it was, which is the normal case.
        if (!CorvaneMediation.IsMonitorAdOn())
            return;
        if (BaseMediation.IsOrrinTestRunnerPackage())
        {
            L.D("单元测试包，MonitorConfig 无需加载");
            return;
        }

        // Once the monitor is on, its file is required: null or empty text throws and does not
        // fall back to the configuration already set.
        if (await MediationDebugger.GetPhoneMonitorConfigAsync() is not { Length: > 0 } text)
            throw new InvalidDataException("Mediation Monitor config file is not exist or it's content is null or empty, Please check it!");
        var data = MediationJson.Read<Response>(text)?.Data
            ?? throw new InvalidDataException("Mediation Monitor config file parse failed!");
        // Replaces controllers and global settings together; nothing is merged with the earlier
        // configuration.
        mediation.PlainApi.SetSessionData(data);
        L.D("MonitorConfig 加载完成");
    }
}
