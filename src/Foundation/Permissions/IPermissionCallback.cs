namespace Vantrel.Foundation.Permissions;

/// <summary>How the system answers a permission request.</summary>
public interface IPermissionCallback
{
    void OnGranted();

    void OnDenied(bool neverRemind);
}
