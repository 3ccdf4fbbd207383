namespace Vantrel.Mediation.Plugin;

/// <summary>The device's facts, asked of the plug-in once a run.</summary>
public static class AppInfo
{
    private static readonly HostLocal<DeviceMirror> _device = new(() => new DeviceMirror(PluginManagerHelper.GetDeviceInfo()));

    public static DeviceMirror Device => _device.Value;
}
