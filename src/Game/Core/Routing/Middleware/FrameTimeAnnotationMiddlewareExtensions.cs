/*
 * Adds page stage labelling to a router's middleware; the object factory builds the handler once
 * per call, not per navigation.
 */
using Vantrel.Game.Core.Injection;

namespace Vantrel.Game.Core.Routing.Middleware;

public static class FrameTimeAnnotationMiddlewareExtensions
{
    public static IAppBuilder<Context> UseFrameTimeAnnotation(this IAppBuilder<Context> router, ObjectFactory objectFactory) =>
        router.Use(new FrameTimeAnnotationMiddleware(objectFactory.Create<RouteFrameTimeAnnotationHandler>()));
}
