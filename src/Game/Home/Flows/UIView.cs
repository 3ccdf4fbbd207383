namespace Vantrel.Game.Home.Flows;

/// <summary>Shows a presentation of its scope while it is enabled.</summary>
public abstract class UIView<T> : ScopedComponent
{
    private readonly SerialSlot _subscription = new();

    protected override void OnEnable() => _subscription.Current = OnSubscribe(Resolve<T>());

    protected abstract IDisposable OnSubscribe(T presentation);

    protected override void OnDisable() => _subscription.Clear();
}
