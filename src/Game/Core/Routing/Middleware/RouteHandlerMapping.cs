namespace Vantrel.Game.Core.Routing.Middleware;

/// <summary>Runs a fresh handler object, chosen by the path pattern, whenever a route is entered.</summary>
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
