using Vantrel.Game.Core.Injection;
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Core.Performance;

/// <summary>Tells the performance tuner which page the player has opened.</summary>
public sealed class FrameTimeAnnotationMiddleware(RouteFrameTimeAnnotationHandler handler) : IMiddleware<Context>
{
    public void Execute(Context context) => handler.Execute(context.ToRecord.Path);
}

public static class FrameTimeAnnotationMiddlewareExtensions
{
    public static IAppBuilder<Context> UseFrameTimeAnnotation(this IAppBuilder<Context> router, ObjectFactory objectFactory) =>
        router.Use(new FrameTimeAnnotationMiddleware(objectFactory.Create<RouteFrameTimeAnnotationHandler>()));
}

/// <summary>
/// Tells the performance tuner the page stage of a route, if it has one. Both services are null when the scene was opened directly,
/// without the loading scene before it.
/// </summary>
public sealed class RouteFrameTimeAnnotationHandler(
    IFrameTimeAnnotation? frameTimeAnnotation, IRouteAnnotationGateway? routeAnnotationGateway)
{
    public void Execute(string routePath)
    {
        if (routeAnnotationGateway?.GetAnnotation(routePath) is ({ } annotation, true))
            frameTimeAnnotation?.Set(annotation);
    }
}

public interface IRouteAnnotationGateway
{
    (Annotation? Annotation, bool Found) GetAnnotation(string routePath);
}

/// <summary>The page stages of the routes that have one, by path pattern.</summary>
public sealed class RoutePageStageAnnotation : IRouteAnnotationGateway
{
    public (Annotation? Annotation, bool Found) GetAnnotation(string routePath) => routePath switch
    {
        "/Home" => Found(PageStage.Main),
        "/GameVictory" => Found(PageStage.Success),
        "/GameOver/:GameOverForm" => Found(PageStage.Revive),
        "/GameFail" => Found(PageStage.Fail),
        "/Pause" => Found(PageStage.Pause),
        _ => (null, false),
    };

    private static (Annotation, bool) Found(PageStage stage) => (new Annotation(PageStage: stage), true);
}
