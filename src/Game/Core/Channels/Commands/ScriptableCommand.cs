using R3;

namespace Vantrel.Game.Core.Channels.Commands;

/// <summary>A command that a view triggers without knowing what it does. A logic or connector binds the real command to it.</summary>
public sealed class ScriptableCommand : SettingsAsset, IReactiveCommand
{
    private readonly Bag _forwarding = new();
    private IReactiveCommand? _command;
    private Command? _executions;
    private Value<bool>? _canExecute;

    /// <summary>False until a command is bound.</summary>
    public ReadOnlyValue<bool> CanExecute => Enabled;

    /// <summary>Every execution of whichever command is bound at the time.</summary>
    public Observable<Unit> Executed => Executions;

    private Value<bool> Enabled => _canExecute ??= new Value<bool>();

    private Command Executions => _executions ??= new Command();

    /// <summary>Replaces the earlier binding.</summary>
    public void Bind(IReactiveCommand command)
    {
        _command = command;
        _forwarding.Clear();
        command.Executed.Subscribe(_ => Executions.Execute()).AddTo(_forwarding);
        command.CanExecute.Subscribe(canExecute => Enabled.Value = canExecute).AddTo(_forwarding);
    }

    public bool Execute() => _command?.Execute() ?? false;

    protected override void OnDisable()
    {
        Log.Info($"ScriptableCommand OnDisable {Name}");
        _forwarding.Clear();
        _canExecute?.Dispose();
        _executions?.Dispose();
        _canExecute = null;
        _executions = null;
    }
}
