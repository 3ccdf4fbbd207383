namespace Vantrel.Engine.Platform;

/// <summary>The platform of the current host.</summary>
public static class Machine
{
    public const string ShippedAppId = "com.vantrel.game";
    public const string InternalAppId = "com.vantrel.game.inner";

    /// <summary>Stands for a name that the system does not tell.</summary>
    public const string Unknown = "Unknown";

    public static IPlatform Current => Devices.Get<IPlatform>(static () => new HeadlessPlatform());

    public static IDisplay Display => Devices.Get<IDisplay>(static () => new NoDisplay());

    public static IClipboard Clipboard => Devices.Get<IClipboard>(static () => new PrivateClipboard());

    /// <summary>Whether the application id is that of an internal build.</summary>
    public static bool IsTestBuild => Current.AppId is var id
        && (string.IsNullOrEmpty(id) || id.EndsWith(".inner") || id.EndsWith(".test") || id.Contains("DefaultCompany"));
}
