using R3;

namespace Vantrel.Engine.Reactive;

/// <summary>An action that can be switched off. Its subscribers carry it out, in order.</summary>
public class Command<T>(Observable<bool>? canExecute = null, bool initial = true) : Source<T>
{
    public ReadOnlyValue<bool> CanExecute { get; } = new(canExecute ?? Observable.Never<bool>(), initial);

    /// <summary>Returns false, and tells nobody, while the command is switched off.</summary>
    public bool Execute(T parameter)
    {
        if (IsDisposed || !CanExecute.Value)
            return false;
        TellAll(parameter);
        return true;
    }

    public override void Dispose()
    {
        CanExecute.Dispose();
        base.Dispose();
    }
}

/// <summary>A command without a parameter.</summary>
public sealed class Command(Observable<bool>? canExecute = null, bool initial = true) : Command<Unit>(canExecute, initial)
{
    public bool Execute() => Execute(Unit.Default);
}
