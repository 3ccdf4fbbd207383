using Vantrel.Game.Core.Performance;

namespace Vantrel.Game.Core.Routing.Middleware;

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
