using R3;
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Model.Commands;

/// <summary>A function whose work is done inside <see cref="Execute"/>, before any subscriber hears of it.</summary>
public abstract class Function : IFunction
{
    private readonly Command _command;

    /// <summary>Without a condition the function is always enabled. With one, it starts enabled and then follows the condition.</summary>
    protected Function(Observable<bool>? canExecute = null)
    {
        _command = new Command(canExecute);
        _command.Subscribe(_ => Run());
    }

    public ReadOnlyValue<bool> CanExecute => _command.CanExecute;
    public Observable<Unit> Executed => _command;
    public bool IsDisposed => _command.IsDisposed;

    public bool Execute() => _command.Execute();

    protected abstract void Run();

    public void Dispose()
    {
        if (IsDisposed) return;

        _command.Dispose();
        OnDispose();
    }

    protected virtual void OnDispose() { }
}
