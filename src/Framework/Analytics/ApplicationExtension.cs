namespace Vantrel.Framework.Analytics;

/// <summary>What identifies this build and this machine.</summary>
public static class ApplicationExtension
{
    public static int GetAppVersionCode() => Machine.Current.VersionCode;

    /// <summary>Null when the machine has none.</summary>
    public static string? GetClientId() => Machine.Current.DeviceId?.Trim() is { Length: > 0 } id ? id : null;
}
