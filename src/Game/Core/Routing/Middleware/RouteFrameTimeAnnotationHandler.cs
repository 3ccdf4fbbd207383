using Vantrel.Game.Core.Performance;

namespace Vantrel.Game.Core.Routing.Middleware;

/// <summary>Sets the page stage of a route that has one. The services are absent in a scene that was opened without loading.</summary>
public sealed class RouteFrameTimeAnnotationHandler(IFrameTimeAnnotation? frameTimeAnnotation, IRouteAnnotationGateway? routeAnnotationGateway)
{
    public void Execute(string routePath)
    {
        if (routeAnnotationGateway?.GetAnnotation(routePath) is ({ } annotation, true))
            frameTimeAnnotation?.Set(annotation);
    }
}
