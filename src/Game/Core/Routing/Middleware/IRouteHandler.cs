/*
 * Contract for work run, without arguments, when a route is entered.
 */
namespace Vantrel.Game.Core.Routing.Middleware;

public interface IRouteHandler
{
    void Execute();
}
