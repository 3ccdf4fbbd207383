namespace Vantrel.Foundation.Permissions;

/// <summary>The start-up hook that lets the system ask for the permissions which it no longer grants by itself.</summary>
public static class Target33CompatModule
{
    public static IPermissions Permissions => Devices.Get<IPermissions>(static () => new LocalPermissions());

    public static void OnInitialized() => Permissions.StartCompat();
}
