using R3;
using Vantrel.Game.Core.Channels.Commands;

namespace Vantrel.Game.Model.Inventory;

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
