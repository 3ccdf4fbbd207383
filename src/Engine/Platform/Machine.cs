namespace Vantrel.Engine.Platform;

/// <summary>The platform of the current host.</summary>
public static class Machine
{
    public const string ShippedAppId = "com.vantrel.game";
    public const string InternalAppId = "com.vantrel.game.inner";

    public static IPlatform Current => Devices.Get<IPlatform>(static () => new HeadlessPlatform());

    /// <summary>Whether the application id is that of an internal build.</summary>
    public static bool IsTestBuild => Current.AppId is var id
        && (string.IsNullOrEmpty(id) || id.EndsWith(".inner") || id.EndsWith(".test") || id.Contains("DefaultCompany"));
}
