namespace Vantrel.Game.Core.Controllers;

/// <summary>A handler that belongs to some object.</summary>
public abstract class ContextHandler<T>(T context)
{
    protected T Context { get; } = context;
}
