using R3;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Model.Inventory;

/// <summary>The button of an item that the player owns. Its subscribers hear every press, also one without an item to use.</summary>
public interface IProps : IReactiveCommand, IDisposable
{
    string Name { get; }
    ReadOnlyValue<int> Count { get; }
    ReadOnlyValue<int> FreeCount { get; }
}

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
        if (IsDisposed)
            return;

        Logger.Log($"{Name} Dispose");
        _command.Dispose();
        Count.Dispose();
        FreeCount.Dispose();
        OnDispose();
    }

    protected virtual void OnDispose() { }
}

/// <summary>
/// A prop button in a level: enabled while its function is and the level is being played.
/// A press runs the function if there is an item to use; taking the item is a subscriber's part.
/// </summary>
public class NormalProps : Props
{
    private readonly Value<bool> _isFunctionEnabled;
    private readonly SerialSlot _forwarding = new();
    private IReactiveCommand? _function;

    public NormalProps(Observable<bool> canExecute, IReadOnlyList<Observable<int>> countStreams)
        : this(canExecute, countStreams, new Value<bool>())
    {
    }

    private NormalProps(Observable<bool> canExecute, IReadOnlyList<Observable<int>> countStreams, Value<bool> isFunctionEnabled)
        : base(countStreams, isFunctionEnabled.CombineLatest(canExecute, (function, level) => function && level))
    {
        _isFunctionEnabled = isFunctionEnabled;
        Executed.Where(_ => Count.Value > 0 || FreeCount.Value > 0).Subscribe(_ => _function?.Execute());
    }

    /// <summary>Replaces the function of the previous game.</summary>
    public void Bind(IReactiveCommand? function)
    {
        _function = function;
        _forwarding.Current = function?.CanExecute.Subscribe(isEnabled => _isFunctionEnabled.Value = isEnabled);
    }

    protected override void OnDispose()
    {
        _forwarding.Dispose();
        _isFunctionEnabled.Dispose();
    }
}

/// <summary>The button of a function that takes time, and is disabled meanwhile.</summary>
public sealed class AsyncProps(Observable<bool> canExecute, IReadOnlyList<Observable<int>> countStreams)
    : NormalProps(canExecute, countStreams);

/// <summary>The button of a booster before a level: always enabled, and bound to nothing.</summary>
public sealed class EmptyProps(IReadOnlyList<Observable<int>> countStreams) : Props(countStreams);
