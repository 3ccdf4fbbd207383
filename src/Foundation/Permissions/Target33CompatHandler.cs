namespace Vantrel.Foundation.Permissions;

/// <summary>The way to the system's permission service.</summary>
public static class Target33CompatHandler
{
    public static IPermissions Permissions => Devices.Get<IPermissions>(static () => new LocalPermissions());

    public static void StartChecked() => Permissions.StartCompat();
}
