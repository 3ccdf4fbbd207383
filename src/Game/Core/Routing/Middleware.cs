namespace Vantrel.Game.Core.Routing;

/// <summary>Sees every accepted navigation, before the view is entered.</summary>
public interface IMiddleware<in TContext>
{
    void Execute(TContext context);
}

/// <summary>What middleware learns of a navigation. The from-record is empty when the from-location matches no route.</summary>
public sealed record Context(RouteLocation ToLocation, RouteLocation FromLocation, RouteRecord ToRecord, RouteRecord FromRecord, View View);

public interface IAppBuilder<TContext>
{
    IAppBuilder<TContext> Use(IMiddleware<TContext> middleware);
}

/// <summary>Returns true to take a navigation over; it may call the processor now, later or never.</summary>
public delegate bool RouteInterceptor(RouteLocation from, RouteLocation to, RouterProcessor processor);

/// <summary>Continues a navigation that an interceptor has taken over.</summary>
public delegate void RouterProcessor(RouteLocation from, RouteLocation to);
