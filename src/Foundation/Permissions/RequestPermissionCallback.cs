using Vantrel.Foundation.Dispatch;

namespace Vantrel.Foundation.Permissions;

public enum PermissionResult { Granted, Denied, DeniedWithNeverRemind }

/// <summary>Carries the answer to a permission request, from any thread, back to the context that asked.</summary>
public sealed class RequestPermissionCallback : IPermissionCallback
{
    public CallbackOperation<PermissionResult> Awaitable { get; } = new(syncContext: true);

    public void OnGranted() => Awaitable.NotifyCompleted(PermissionResult.Granted);

    public void OnDenied(bool neverRemind) =>
        Awaitable.NotifyCompleted(neverRemind ? PermissionResult.DeniedWithNeverRemind : PermissionResult.Denied);
}
