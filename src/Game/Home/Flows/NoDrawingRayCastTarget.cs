namespace Vantrel.Game.Home.Flows;

/// <summary>An unseen area that catches taps.</summary>
public sealed class NoDrawingRayCastTarget : Element
{
    public NoDrawingRayCastTarget() => CatchesTaps = true;
}
