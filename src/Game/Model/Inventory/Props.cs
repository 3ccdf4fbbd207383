using R3;
using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Inventory;

/// <summary>
/// A command together with the counts of the item that it uses. The first stream is the owned count; the second, if there is one,
/// is the count of free uses.
/// </summary>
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
