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
