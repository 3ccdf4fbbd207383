/*
 * Builds the fire engine from a joined body and cab with their paint, then the lamp, the ladder
 * and the wheels.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>A long red box with a white ladder on the roof.</summary>
internal sealed class FireEngine : Recipe
{
    /// <summary>
    /// The rungs reach 0.24 to either side, just to the rails at z = -0.24 and 0.24. Rails and
    /// rungs take the same turn of 10 degrees; changing one alone would pull the ladder apart.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Red.Satin, Join(0.03, Box(1.12, 0.34, 0.46, 0.1).Move(0, -0.1), Box(0.34, 0.42, 0.46, 0.14).Move(0.78, 0.08)))
        .Paint(0xCDEFFF, All(Patch(0.76, 0.22, 0.19, 0.14, 0.04), Box(0.2, 0.14, 0.32, 0.04).Move(1.1, 0.22)))
        .Paint(White, Patch(-0.34, -0.02, 0.66, 0.07))
        .Add(Blue.Satin, Ball(0.14).Move(0.85, 0.54))
        .With([-0.24, 0.24], (engine, z) => engine.AddFacets(Bar((-0.3, 0.48, z), 0.85, 0.06, 0.055).Turn(0, 0, 10), White))
        .With([-0.95, -0.62, -0.3, 0.02, 0.35], (engine, x) => engine.AddFacets(Bar((x, 0.48, 0), 0.05, 0.04, 0.24).Turn(0, 0, 10), White))
        .Wheels(Silver, 0.27, -0.46, 0.38, -0.64, 0.64)
        .Show(28, -20);
}
