using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Monitoring;

/// <summary>Shows a tester which configurations the mediation has.</summary>
public static class MediationDebugger
{
    private static CorvaneMediation Corvane => CorvaneMediation.Instance;

    /// <summary>Absent configurations are left out.</summary>
    public static string ReadMediationConfig() => MediationJson.Write(new
    {
        log_on = L.ShowLog(),
        ads_app_id = Corvane.AppId,
        ad_monitor_mode = AdMonitorHelper.AdMonitorMode,
        version_code = MediationVersion.Code,
        version_name = MediationVersion.Name,
        ad_config = new
        {
            default_ = MediationJson.Read<Response>(Assets.Text(MediationResources.DefaultController)),
            cached = MediationJson.Read<Response>(ReadFile(Corvane.CacheFilePath)),
            monitor = MediationJson.Read<Response>(ReadFile(Corvane.PhoneMonitorConfigFilePath)),
            monitor_file_path = Corvane.PhoneMonitorConfigFilePath,
        },
    });

    public static async Task<string?> GetPhoneMonitorConfigAsync()
    {
        var path = Corvane.PhoneMonitorConfigFilePath;
        return await Workers.Run(() => ReadFile(path)).InLaterFrame();
    }

    /// <summary>Call this before turning the monitor on: without its file the next start finds no configuration.</summary>
    public static void EnsureMonitorConfig()
    {
        if (!File.Exists(Corvane.PhoneMonitorConfigFilePath))
            Files.WriteWhole(Corvane.PhoneMonitorConfigFilePath, Assets.Require<string>(MediationResources.DefaultController));
    }

    private static string? ReadFile(string path) => File.Exists(path) ? File.ReadAllText(path) : null;
}
