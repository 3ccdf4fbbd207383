using R3;

namespace Vantrel.Game.Core.Channels.Commands;

/// <summary>Something a button can trigger: it says whether it can run, and announces each run.</summary>
public interface IReactiveCommand
{
    ReadOnlyValue<bool> CanExecute { get; }

    Observable<Unit> Executed { get; }

    /// <summary>Returns false, and does nothing, while it cannot run.</summary>
    bool Execute();
}
