/*
 * Wraps a Command as an IReactiveCommand by forwarding each member to it, and lets callers
 * subscribe with a plain Action.
 */
using R3;

namespace Vantrel.Game.Core.Channels.Commands;

public static class ReactiveCommands
{
    public static IReactiveCommand AsReactive(this Command command) => new PlainCommand(command);

    public static IDisposable Subscribe(this IReactiveCommand command, Action onExecuted) => command.Executed.Subscribe(_ => onExecuted());

    private sealed class PlainCommand(Command command) : IReactiveCommand
    {
        public ReadOnlyValue<bool> CanExecute => command.CanExecute;

        /// <summary>
        /// The command is itself the observable of its runs.
        /// </summary>
        public Observable<Unit> Executed => command;

        public bool Execute() => command.Execute();
    }
}
