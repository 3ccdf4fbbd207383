/*
 * Contract for looking up a route path's annotation, if any.
 */
namespace Vantrel.Game.Core.Performance;

public interface IRouteAnnotationGateway
{
    (Annotation? Annotation, bool Found) GetAnnotation(string routePath);
}
