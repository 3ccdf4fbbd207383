using System.Text.Json.Serialization;
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Persistence;

namespace Vantrel.Mediation.Monitoring;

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
