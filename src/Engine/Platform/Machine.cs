namespace Vantrel.Engine.Platform;

/// <summary>The platform of the current host.</summary>
public static class Machine
{
    public const string ShippedAppId = "com.vantrel.game";
    public const string InternalAppId = "com.vantrel.game.inner";

    public static IPlatform Current => Devices.Get<IPlatform>(static () => new HeadlessPlatform());
}
