namespace Vantrel.Mediation.Runtime.Tokens;

/// <summary>A cancellation token for the main thread. Unlike .NET's it runs its actions in the order of registration.</summary>
public sealed class CancelToken : IDisposable
{
    private Action? _cancelAction;

    public CancelToken(params ReadOnlySpan<CancelToken?> parents)
    {
        foreach (var parent in parents)
            parent?.Register(Cancel);
    }

    public bool IsCancellationRequested { get; private set; }

    public void Register(Action action)
    {
        if (IsCancellationRequested)
            action();
        else
            _cancelAction += action;
    }

    public void Cancel()
    {
        if (IsCancellationRequested)
            return;
        IsCancellationRequested = true;
        _cancelAction?.Invoke();
    }

    /// <summary>Drops the actions; the flag stays and still follows the parents.</summary>
    public void Dispose() => _cancelAction = null;
}
