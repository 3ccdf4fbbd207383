using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Game.Home.Flows;

/// <summary>An unseen area that catches taps. Nothing in the game uses it.</summary>
public sealed class NoDrawingRayCastTarget : Graphic
{
    public NoDrawingRayCastTarget() => CatchesTaps = true;

    protected override void Paint(Brush brush, in Appearance appearance) { }
}
