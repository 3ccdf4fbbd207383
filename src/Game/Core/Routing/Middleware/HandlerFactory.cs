using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Core.Routing.Middleware;

/// <summary>Builds route handlers with services as their constructor arguments.</summary>
public sealed class HandlerFactory(ObjectFactory objectFactory) : IHandlerFactory
{
    public IRouteHandler Create(Type type) => (IRouteHandler)objectFactory.Create(type);

    public void Release(IRouteHandler handler) => (handler as IDisposable)?.Dispose();
}
