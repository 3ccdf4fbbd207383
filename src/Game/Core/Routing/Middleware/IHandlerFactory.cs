/*
 * Contract for making a route handler by type and releasing it.
 */
namespace Vantrel.Game.Core.Routing.Middleware;

public interface IHandlerFactory
{
    IRouteHandler Create(Type type);

    void Release(IRouteHandler handler);
}
