/*
 * Contract for chaining middleware: Use returns a builder for further calls.
 */
namespace Vantrel.Game.Core.Routing.Middleware;

public interface IAppBuilder<TContext>
{
    IAppBuilder<TContext> Use(IMiddleware<TContext> middleware);
}
