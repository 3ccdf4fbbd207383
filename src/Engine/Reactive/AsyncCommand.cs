using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>
/// A command that is switched off until the tasks of all its subscribers have ended. Commands that share a flag exclude each other.
/// </summary>
public class AsyncCommand<T>(Value<bool>? sharedCanExecute = null) : IDisposable
{
    private readonly Value<bool> _canExecute = sharedCanExecute ?? new(true);
    private readonly Subscribers<Func<T, Task>> _handlers = new();
    private bool _isDisposed;

    public ReadOnlyValue<bool> CanExecute => _canExecute;

    public IDisposable Subscribe(Func<T, Task> handler) => _handlers.Add(handler);

    /// <summary>Starts the subscribers, or returns false while an earlier run lasts.</summary>
    public bool Execute(T parameter)
    {
        if (_isDisposed || !_canExecute.Value)
            return false;
        Run(parameter).Detach();
        return true;
    }

    private async Task Run(T parameter)
    {
        _canExecute.Value = false;
        try
        {
            await _handlers.CallAll(parameter);
        }
        finally
        {
            _canExecute.Value = true;
        }
    }

    public void Dispose() => _isDisposed = true;
}

/// <summary>An asynchronous command without a parameter.</summary>
public sealed class AsyncCommand(Value<bool>? sharedCanExecute = null) : AsyncCommand<Unit>(sharedCanExecute)
{
    public bool Execute() => Execute(Unit.Default);
}
