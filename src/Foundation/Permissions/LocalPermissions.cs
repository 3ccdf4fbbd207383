namespace Vantrel.Foundation.Permissions;

/// <summary>A desktop has no permissions to ask for, so every request is granted.</summary>
public sealed class LocalPermissions : IPermissions
{
    public void StartCompat() { }

    public void Request(string permission, IPermissionCallback callback) => MainThread.Post(callback.OnGranted);
}
