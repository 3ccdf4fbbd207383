namespace Vantrel.Foundation.Permissions;

/// <summary>A desktop asks nobody: every request is granted.</summary>
public sealed class LocalPermissions : IPermissions
{
    public void StartCompat() { }

    public void Request(string permission, IPermissionCallback callback) => MainThread.Post(callback.OnGranted);
}
