using System.Runtime.CompilerServices;
using Vantrel.Mediation.Runtime;

namespace Vantrel.Mediation.Loaders;

/// <summary>
/// Holds an interstitial back until the game is ready for it. Any thread may complete it; it continues on the main thread.
/// </summary>
public sealed class BKSyncContextAwaiter : INotifyCompletion
{
    private Action? _action;

    public bool IsCompleted { get; private set; }

    public BKSyncContextAwaiter GetAwaiter() => this;

    public void OnCompleted(Action continuation)
    {
        if (IsCompleted)
            continuation();
        else
            _action += continuation;
    }

    public void GetResult()
    {
        if (!IsCompleted)
            throw new InvalidOperationException("Can not call [GetResult] method before completed.");
    }

    public void NotifyCompletion() => MediationBehavior.RunOnOrrinMainThread(() =>
    {
        var waiting = _action;
        IsCompleted = true;
        _action = null;
        waiting?.Invoke();
    });
}
