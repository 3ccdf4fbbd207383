using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Plugin;

/// <summary>The device's facts, asked of the plug-in once a run.</summary>
public static class AppInfo
{
    private static readonly HostLocal<DeviceMirror> _device = new(() => new DeviceMirror(PluginManagerHelper.GetDeviceInfo()));

    public static DeviceMirror Device => _device.Value;
}

/// <summary>What the plug-in reports about the device and the app. Whatever is missing or unusable reads as none or 0.</summary>
public sealed class DeviceMirror(string? json)
{
    private readonly JsonMembers _info = new(json);

    public string? DeviceBrand => _info.Text("device_brand");
    public string? DeviceModel => _info.Text("device_model");
    public string? DeviceVersionName => _info.Text("device_vname");
    public int DeviceVersionCode => _info.Number<int>("device_vcode");
    public string? DeviceId => _info.Text("device_id");
    public string? ADId => _info.Text("ad_id");
    public int AppVersionCode => _info.Number<int>("app_vcode");
    public long AppFirstInstallTime => _info.Number<long>("app_first_install_time");
    public long AppLastUpdateTime => _info.Number<long>("app_last_update_time");
}
