namespace Vantrel.Game.Core.Routing.Middleware;

/// <summary>Tells the performance tuner which page the player has opened.</summary>
public sealed class FrameTimeAnnotationMiddleware(RouteFrameTimeAnnotationHandler handler) : IMiddleware<Context>
{
    public void Execute(Context context) => handler.Execute(context.ToRecord.Path);
}
