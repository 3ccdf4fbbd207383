using R3;
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Inventory;

/// <summary>Puts an item's counts in front of a command. The streams are the owned count and, if there is one, the free count.</summary>
public abstract class Props(IReadOnlyList<Observable<int>> countStreams, Observable<bool>? canExecute = null) : IProps
{
    private readonly Command _command = new(canExecute);

    public string Name { get; set; } = "";
    public ReadOnlyValue<int> Count { get; } = countStreams[0].ToValue(0);
    public ReadOnlyValue<int> FreeCount { get; } = (countStreams.ElementAtOrDefault(1) ?? Observable.Empty<int>()).ToValue(0);
    public ReadOnlyValue<bool> CanExecute => _command.CanExecute;
    public Observable<Unit> Executed => _command;
    public bool IsDisposed => _command.IsDisposed;

    public bool Execute() => _command.Execute();

    public void Dispose()
    {
        if (IsDisposed) return;

        Logger.Log($"{Name} Dispose");
        _command.Dispose();
        Count.Dispose();
        FreeCount.Dispose();
        OnDispose();
    }

    protected virtual void OnDispose() { }
}
