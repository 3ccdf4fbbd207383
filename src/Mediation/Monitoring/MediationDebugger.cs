/*
 * Gives a tester's tool its switches and a JSON picture of the mediation. ReadMediationConfig
 * gathers the log state, app id, monitor mode and version, and adds the shipped, cached and
 * monitor configurations. The class keeps no state of its own: paths come from the current
 * mediation instance, and files are read again at each call, so a report reflects what is on disk
 * at that moment.
 */
using System.Text.Json.Serialization;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Monitoring;

/// <summary>Shows a tester which configurations the mediation has.</summary>
public static class MediationDebugger
{
    /// <summary>
    /// Looked up at each use, so no instance is held here between calls.
    /// </summary>
    private static CorvaneMediation Corvane => CorvaneMediation.Instance;

    public static void ForceShowLog() => L.ForceShowLog();

    public static void ChangeAdMonitorMode(AdMonitorMode mode) => AdMonitorHelper.AdMonitorMode = mode;

    public static string ReadMediationConfig()
    {
        // The three sources stay apart and are not merged, so a tester can compare them. The
        // monitor file's path goes along to show where that configuration is kept.
        var configurations = new MediationDebuggerInfo.AdConfigInfo(
            Default: MediationJson.Read<Response>(Assets.Text(MediationResources.DefaultController)),
            Cached: MediationJson.Read<Response>(ReadFile(Corvane.CacheFilePath)),
            Monitor: GetPhoneMonitorConfig(),
            Corvane.PhoneMonitorConfigFilePath);
        return MediationJson.Write(new MediationDebuggerInfo(
            CorvaneMediation.IsShowLog(),
            Corvane.AppId,
            AdMonitorHelper.AdMonitorMode,
            MediationVersion.Code,
            MediationVersion.Name,
            configurations));
    }

    /// <summary>
    /// Reads and parses on the calling thread. The async variant returns the raw text instead of a
    /// parsed Response.
    /// </summary>
    public static Response? GetPhoneMonitorConfig() => MediationJson.Read<Response>(ReadFile(Corvane.PhoneMonitorConfigFilePath));

    public static async Task<string?> GetPhoneMonitorConfigAsync()
    {
        // The path is taken from the mediation instance before the work moves to a worker, so the
        // worker only touches the file.
        var path = Corvane.PhoneMonitorConfigFilePath;
        return await Workers.Run(() => ReadFile(path)).InLaterFrame();
    }

    /// <summary>Call this before turning the monitor on: without its file the next start finds no configuration.</summary>
    public static void EnsureMonitorConfig()
    {
        // Only a missing file is filled, with the shipped default, so a tester's edited
        // configuration survives repeated calls.
        if (!File.Exists(Corvane.PhoneMonitorConfigFilePath))
            Files.WriteWhole(Corvane.PhoneMonitorConfigFilePath, Assets.Require<string>(MediationResources.DefaultController));
    }

    /// <summary>
    /// A missing file becomes null instead of an exception, but a file that exists and can't be
    /// read still throws to the caller.
    /// </summary>
    private static string? ReadFile(string path) => File.Exists(path) ? File.ReadAllText(path) : null;
}

/// <summary>What the mediation tells a tester about itself.</summary>
public sealed record MediationDebuggerInfo(
    [property: JsonPropertyName("log_on")] bool LogOn,
    [property: JsonPropertyName("ads_app_id")] string AdsAppId,
    [property: JsonPropertyName("ad_monitor_mode")] AdMonitorMode AdMonitorMode,
    [property: JsonPropertyName("version_code")] int VersionCode,
    [property: JsonPropertyName("version_name")] string VersionName,
    [property: JsonPropertyName("ad_config")] MediationDebuggerInfo.AdConfigInfo AdConfig)
{
    /// <summary>Absent configurations are left out of the text.</summary>
    public sealed record AdConfigInfo(
        [property: JsonPropertyName("default_")] Response? Default,
        [property: JsonPropertyName("cached")] Response? Cached,
        [property: JsonPropertyName("monitor")] Response? Monitor,
        [property: JsonPropertyName("monitor_file_path")] string MonitorFilePath);
}
