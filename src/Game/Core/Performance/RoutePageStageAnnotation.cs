namespace Vantrel.Game.Core.Performance;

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
