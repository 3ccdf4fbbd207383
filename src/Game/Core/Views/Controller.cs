namespace Vantrel.Game.Core.Views;

/// <summary>A component whose handler is attached exactly while it is enabled.</summary>
public abstract class Controller : Component
{
    private readonly SerialSlot _handler = new();

    protected override void OnEnable() => _handler.Current = AddHandler();

    protected abstract IDisposable? AddHandler();

    protected override void OnDisable() => RemoveHandler();

    protected void RemoveHandler() => _handler.Clear();
}

/// <summary>A handler that belongs to some object. Nothing in the game uses it.</summary>
public abstract class ContextHandler<T>(T context)
{
    protected T Context { get; } = context;
}

/// <summary>Answers an event, such as a button's click, until it is disposed. Nothing in the game uses it.</summary>
public abstract class OrrinEventHandler : ContextHandler<GameEvent>, IDisposable
{
    private readonly IDisposable _listener;

    protected OrrinEventHandler(GameEvent context)
        : base(context) => _listener = context.AddListener(OnEventRaise);

    protected abstract void OnEventRaise();

    public virtual void Dispose() => _listener.Dispose();
}
