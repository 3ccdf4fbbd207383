using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Model.Inventory;

/// <summary>A command with a rule in front of it.</summary>
public abstract class Interception : IReactiveCommand, IDisposable
{
    private readonly Value<bool> _isAllowed = new(true);
    private readonly Command _command;

    protected Interception()
    {
        _command = new Command(_isAllowed);
        _command.Subscribe(_ => OnRun());
    }

    public string Name { get; set; } = "";
    public ReadOnlyValue<bool> CanExecute => _command.CanExecute;
    public Observable<Unit> Executed => _command;
    public bool IsDisposed => _command.IsDisposed;

    public bool Execute() => _command.Execute();

    protected void Allow(bool isAllowed) => _isAllowed.Value = isAllowed;

    /// <summary>Runs before any subscriber hears of the execution.</summary>
    protected abstract void OnRun();

    public void Dispose()
    {
        if (IsDisposed) return;

        Logger.Log($"{Name} Dispose");
        _command.Dispose();
        OnDispose();
    }

    protected virtual void OnDispose() { }
}
