namespace Vantrel.Game.Core.Routing.Middleware;

/// <summary>Sees every accepted navigation, before the view is entered.</summary>
public interface IMiddleware<in TContext>
{
    void Execute(TContext context);
}
