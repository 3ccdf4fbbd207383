namespace Vantrel.Mediation.Configuration;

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
