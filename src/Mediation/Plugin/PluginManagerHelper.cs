/*
 * Turns the plug-in's string parameters, addressed by group and key, into typed values for the
 * rest of the mediation. Reads go through one private method to the bridge's plug-in and keep no
 * copy here, so each call asks the plug-in again. In the other direction, it gathers the Applovin
 * units of the given controllers by ad format and hands them over as one JSON text.
 */
using Vantrel.Mediation.Configuration;
using Vantrel.Mediation.Records;
using Vantrel.Mediation.Runtime;
using Vantrel.Mediation.Tracing;

namespace Vantrel.Mediation.Plugin;

/// <summary>Knows the names and formats of the plug-in's parameters.</summary>
public static class PluginManagerHelper
{
    public const string ConfigurationGroup = "configuration";
    public const string AdaptiveBannerKey = "adaptive_banner";
    public const string ResumedTimeKey = "app_resumed_time";
    public const string ApplovinUnitsKey = "key_applovin_placement_ids";
    public const string MarginsGroup = "banner_margins";
    public const string DeviceGroup = "group_id_device_info";
    public const string DeviceKey = "key_device_info";

    /// <summary>
    /// A missing value or one that is not a boolean counts as false, because TryParse accepts null
    /// and reports failure.
    /// </summary>
    public static bool AdaptiveBanner => bool.TryParse(Read(ConfigurationGroup, AdaptiveBannerKey), out var adaptive) && adaptive;

    /// <summary>In whole seconds since 1970.</summary>
    public static long GetAppResumedTime() => long.Parse(Read(ConfigurationGroup, ResumedTimeKey) ?? "") / 1000;

    /// <summary>In density-independent pixels. The plug-in lists them as left, top, right, bottom.</summary>
    public static (int Top, int Bottom) GetVerticalMargins(ADSize adSize) =>
        Read(MarginsGroup, BuildKey4BannerMargins(adSize))?.Split(',') is [_, var top, _, var bottom, ..]
        && int.TryParse(top, out var above) && int.TryParse(bottom, out var below) ? (above, below) : (0, 0);

    /// <summary>
    /// Only width and height form the key, so 320 by 50 gives "320_50" whatever the orientation or
    /// banner type.
    /// </summary>
    private static string BuildKey4BannerMargins(ADSize adSize) => $"{adSize.Width}_{adSize.Height}";

    public static string? GetDeviceInfo() => Read(DeviceGroup, DeviceKey);

    public static void SetApplovinPlacementIds(IReadOnlyList<MediationController> controllers)
    {
        var json = GetApplovinPlatformInfo(controllers);
        L.I("初始化Applovin平台信息: " + json);
        AndroidAdBridge.Plugin.Plugin_SetExtraParameter(ConfigurationGroup, ApplovinUnitsKey, json);
    }

    private static string GetApplovinPlatformInfo(IReadOnlyList<MediationController> controllers) =>
        MediationJson.Write(GetAllPlacementIdsBy(controllers, Platform.Applovin, [ADStyle.Banner, ADStyle.Interstitial, ADStyle.Reward]));

    /// <summary>
    /// Every requested format gets an entry, keyed by its enum number, even when no unit matches.
    /// The id sequences are lazy: the controllers are filtered when a sequence is enumerated, and
    /// repeated ids are kept.
    /// </summary>
    private static Dictionary<int, IEnumerable<string>> GetAllPlacementIdsBy(
        IReadOnlyList<MediationController> controllers, Platform platform, ADStyle[] formats) =>
        formats.ToDictionary(format => (int)format, format => controllers
            .Where(controller => controller.AdStyle == format)
            .SelectMany(controller => controller.Mediums)
            .Where(medium => medium.Platform == platform)
            .Select(medium => medium.SdkUnitId));

    private static string? Read(string groupId, string key) => AndroidAdBridge.Plugin.Plugin_GetExtraParameter(groupId, key);
}
