namespace Vantrel.Foundation.Permissions;

/// <summary>The system's service that asks the player for permissions.</summary>
public interface IPermissions
{
    /// <summary>Asks for what the game needs from the start, and returns at once.</summary>
    void StartCompat();

    void Request(string permission, IPermissionCallback callback);
}
