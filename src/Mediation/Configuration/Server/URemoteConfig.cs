using Vantrel.Framework.Kernel;
using Vantrel.Framework.RemoteConfig;
using Vantrel.Framework.Sdks;

namespace Vantrel.Mediation.Configuration.Server;

/// <summary>The mediation's values in the framework's remote configuration.</summary>
public static class URemoteConfig
{
    /// <summary>The key of the rate that turns the best recent value into the dynamic bid floor; null for an unknown format.</summary>
    public static string? MaxDynamicBidsRateKey(ADStyle adStyle) =>
        adStyle.StyleName() is { Length: > 0 } format ? "max_dynamic_bids_rate_" + format : null;

    public static IConfigValue? GetValue(string key) => D.Resolve<IRemoteConfig>()?.GetValue(key, GetRemoteSource());

    public static RemoteSource GetRemoteSource() => BKSettings.IsRemoteConfigDebugModeEnabled ? RemoteSource.Debug : RemoteSource.Firebase;
}

/// <summary>The mediation's switches for developers.</summary>
public static class BKSettings
{
    private static readonly HostLocal<bool> _isRemoteConfigDebugModeEnabled = new(() => false);

    /// <summary>While it is on, remote values come from the debug source.</summary>
    public static bool IsRemoteConfigDebugModeEnabled
    {
        get => _isRemoteConfigDebugModeEnabled.Value;
        set => _isRemoteConfigDebugModeEnabled.Value = value;
    }
}
