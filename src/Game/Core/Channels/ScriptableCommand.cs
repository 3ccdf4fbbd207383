using R3;

namespace Vantrel.Game.Core.Channels;

/// <summary>Something a button can trigger: it says whether it can run, and announces each run.</summary>
public interface IReactiveCommand
{
    ReadOnlyValue<bool> CanExecute { get; }

    Observable<Unit> Executed { get; }

    /// <summary>Returns false, and does nothing, while it cannot run.</summary>
    bool Execute();
}

public static class ReactiveCommands
{
    public static IReactiveCommand AsReactive(this Command command) => new PlainCommand(command);

    public static IDisposable Subscribe(this IReactiveCommand command, Action onExecuted) => command.Executed.Subscribe(_ => onExecuted());

    private sealed class PlainCommand(Command command) : IReactiveCommand
    {
        public ReadOnlyValue<bool> CanExecute => command.CanExecute;

        public Observable<Unit> Executed => command;

        public bool Execute() => command.Execute();
    }
}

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

/// <summary>Hands commands from whoever makes them to whoever shows them. Nothing in the game uses it.</summary>
public sealed class ReactCommandChannel : ScriptableSubject<IReactiveCommand>;
