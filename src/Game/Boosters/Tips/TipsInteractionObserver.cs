using R3;
using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Boosters.Tips;

/// <summary>Sorts what the pointer does into taps on a hinted item, and everything else, which cancels the hint.</summary>
public sealed class TipsInteractionObserver(Func<Node, bool> isHinted) : IDisposable
{
    private readonly Subject<Node> _clickHinted = new();
    private readonly Subject<bool> _cancel = new();
    private Node? _pressed;

    public Observable<Node> ObserveClickHinted() => _clickHinted;

    /// <summary>True asks for the hint to be cleared at once, as after a tap on the interface.</summary>
    public Observable<bool> ObserveCancel() => _cancel;

    public IDisposable SubscribeGameInteraction(ObservableGameInteraction interaction) => Disposable.Combine(
        interaction.ObserveClickGameObject().Subscribe(OnClickGameObjectNext),
        interaction.ObserveClickUIObject().Subscribe(OnClickUIObjectNext),
        interaction.ObservePressGameObject().Subscribe(OnPressGameObjectNext),
        interaction.ObservePressUIObject().Subscribe(OnPressUIObjectNext));

    private void OnClickGameObjectNext(Node? node)
    {
        Log.Info($"TipsController OnClickGameObjectNext {node}");
        if (node is not null && isHinted(node))
            _clickHinted.OnNext(node);
        else
            _cancel.OnNext(false);
    }

    private void OnClickUIObjectNext(Node? node)
    {
        Log.Info($"TipsController OnClickUIObjectNext {node}");
        _cancel.OnNext(true);
    }

    /// <summary>Called at every fixed step while the pointer is down, so only a change is logged.</summary>
    private void OnPressGameObjectNext(Node? node)
    {
        if (node != _pressed)
            Log.Info($"TipsController OnPressGameObjectNext {node}");
        _pressed = node;
        if (node is null || !isHinted(node))
            _cancel.OnNext(false);
    }

    private void OnPressUIObjectNext(Node? node)
    {
        if (node is null)
            return;
        Log.Info($"TipsController OnPressUIObjectNext {node}");
        _cancel.OnNext(false);
    }

    public void Dispose()
    {
        _clickHinted.Dispose();
        _cancel.Dispose();
    }
}
