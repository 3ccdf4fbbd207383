namespace Vantrel.Game.Core.Controllers;

/// <summary>Answers an event, such as a button's click, until it is disposed.</summary>
public abstract class OrrinEventHandler : ContextHandler<GameEvent>, IDisposable
{
    private readonly IDisposable _listener;

    protected OrrinEventHandler(GameEvent context)
        : base(context) => _listener = context.AddListener(OnEventRaise);

    protected abstract void OnEventRaise();

    public virtual void Dispose() => _listener.Dispose();
}
