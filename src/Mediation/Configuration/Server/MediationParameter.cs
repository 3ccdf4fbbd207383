/*
 * Builds the query string of the configuration request from the two constructor values and what
 * the device, app and mediation report. Pairs lists the keys and values in sending order, and
 * ToGetParameters escapes and joins them. The list is built anew on each call.
 */
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Plugin;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Configuration.Server;

/// <summary>The query of the configuration request. The server relies on the order of its keys.</summary>
public sealed class MediationParameter(string appId, string language)
{
    /// <summary>
    /// Only values are escaped, so "a&amp;b" is sent as "a%26b", while keys must be URL-safe as
    /// written. A null value formats as empty text, so its key is still sent, as in "lib_ad_id=".
    /// </summary>
    public string ToGetParameters() => string.Join('&', Pairs().Select(pair => $"{pair.Key}={Uri.EscapeDataString($"{pair.Value}")}"));

    private (string Key, object? Value)[] Pairs() =>
    [
        ("app_id", appId),
        ("with_ecpm", 1),
        ("ad_app_pkg", Machine.Current.AppId),
        ("ad_app_code", AppInfo.Device.AppVersionCode),
        ("sdk_version_name", MediationVersion.Name),
        ("sdk_version_code", MediationVersion.Code),
        ("first_open_time", AppInfo.Device.AppFirstInstallTime),
        ("ad_app_uid", AppInfo.Device.DeviceId),
        ("ad_app_brand", AppInfo.Device.DeviceBrand),
        ("ad_app_model", AppInfo.Device.DeviceModel),
        ("ad_app_os", AppInfo.Device.DeviceVersionName),
        ("ad_app_os_i", AppInfo.Device.DeviceVersionCode),
        ("phone_width", Screen.Width),
        ("phone_height", Screen.Height),
        ("ad_app_ver", Machine.Current.Version),
        ("ad_app_cc", Machine.Current.Region),
        ("ad_app_lang", $"{language}_{Machine.Current.Region}"),
        ("ad_app_net_status", NetworkUtils.GetNetworkStatus()),
        ("lib_ad_id", AppInfo.Device.ADId),
        ("test_mode", CorvaneMediation.Instance.TestModeOrNot() ? 1 : 0),
    ];
}
