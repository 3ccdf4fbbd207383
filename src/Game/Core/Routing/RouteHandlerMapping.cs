using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Core.Routing;

/// <summary>Runs a fresh handler object, chosen by the path pattern, whenever a route is entered. Nothing in the game uses it.</summary>
public sealed class RouteHandlerMapping(IHandlerFactory handlerFactory) : IMiddleware<Context>
{
    private readonly Dictionary<string, Type> _pathMap = [];

    public void AddMapping<T>(string path) where T : IRouteHandler => _pathMap.Add(path, typeof(T));

    public void RemoveMapping(string path) => _pathMap.Remove(path);

    public void Execute(Context context)
    {
        if (!_pathMap.TryGetValue(context.ToRecord.Path, out var type))
            return;
        var handler = handlerFactory.Create(type);
        handler.Execute();
        handlerFactory.Release(handler);
    }

    public sealed class HandlerNotFindException : Exception;
}

public interface IRouteHandler
{
    void Execute();
}

public interface IHandlerFactory
{
    IRouteHandler Create(Type type);

    void Release(IRouteHandler handler);
}

/// <summary>Builds route handlers with services as their constructor arguments. Nothing in the game uses it.</summary>
public sealed class HandlerFactory(ObjectFactory objectFactory) : IHandlerFactory
{
    public IRouteHandler Create(Type type) => (IRouteHandler)objectFactory.Create(type);

    public void Release(IRouteHandler handler) => (handler as IDisposable)?.Dispose();
}
