namespace Vantrel.Game.Core.Controllers;

/// <summary>A component whose handler is attached exactly while it is enabled.</summary>
public abstract class Controller : Component
{
    private readonly SerialSlot _handler = new();

    protected override void OnEnable() => _handler.Current = AddHandler();

    protected abstract IDisposable? AddHandler();

    protected override void OnDisable() => RemoveHandler();

    protected void RemoveHandler() => _handler.Clear();
}
