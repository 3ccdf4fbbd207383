using Vantrel.Foundation.Dispatch;

namespace Vantrel.Foundation;

/// <summary>The start-up hook that lets the system ask for the permissions which it no longer grants by itself.</summary>
[RegistryType(Phase.BeforeSceneLoad)]
public class Target33CompatModule
{
    public virtual void OnInitialized() => Target33CompatHandler.StartChecked();
}

public static class Target33CompatHandler
{
    public static IPermissions Permissions => Devices.Get<IPermissions>(static () => new LocalPermissions());

    public static void StartChecked() => Permissions.StartCompat();
}

/// <summary>The system's service that asks the player for permissions.</summary>
public interface IPermissions
{
    /// <summary>Asks for what the game needs from the start, and returns at once.</summary>
    void StartCompat();

    void Request(string permission, IPermissionCallback callback);
}

/// <summary>A desktop has no permissions to ask for, so every request is granted.</summary>
public sealed class LocalPermissions : IPermissions
{
    public void StartCompat() { }

    public void Request(string permission, IPermissionCallback callback) => MainThread.Post(callback.OnGranted);
}

/// <summary>How the system answers a permission request.</summary>
public interface IPermissionCallback
{
    void OnGranted();

    void OnDenied(bool neverRemind);
}

/// <summary>
/// Carries the answer to a permission request, from any thread, back to the context that asked. Nothing in the game uses it.
/// </summary>
public sealed class RequestPermissionCallback : IPermissionCallback
{
    public CallbackOperation<PermissionResult> Awaitable { get; } = new(syncContext: true);

    public void OnGranted() => Awaitable.NotifyCompleted(PermissionResult.Granted);

    public void OnDenied(bool neverRemind) =>
        Awaitable.NotifyCompleted(neverRemind ? PermissionResult.DeniedWithNeverRemind : PermissionResult.Denied);
}

public enum PermissionResult { Granted, Denied, DeniedWithNeverRemind }
