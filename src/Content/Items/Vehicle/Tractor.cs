/*
 * Builds the tractor from a joined nose and cab, then roof, exhaust and two sizes of wheel.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>Green, with two huge rear wheels, a short nose and a tall exhaust.</summary>
internal sealed class Tractor : Recipe
{
    /// <summary>
    /// The long pale box starts at 0.34, above the nose's top at 0.23, so it colours just the cab.
    /// Both pairs of wheels reach the same ground: -0.28 - 0.54 and -0.52 - 0.3 give -0.82.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Green.Satin, Join(0.05, Box(0.7, 0.28, 0.32, 0.12).Move(0.3, -0.05), Box(0.38, 0.55, 0.36, 0.1).Move(-0.38, 0.32)))
        .Paint(0xCDEFFF, All(Patch(-0.38, 0.52, 0.24, 0.19, 0.04), Box(1, 0.18, 0.24, 0.04).Move(0, 0.52)))
        .Paint(Black, Box(0.1, 0.15, 0.19, 0.03).Move(1, -0.03))
        .AddFacets(Bar((-0.38, 0.89, 0), 0.46, 0.05, 0.43), White)
        .Add(Slate, Pill((0.56, 0.2, 0), (0.56, 0.76, 0), 0.085))
        .Wheels(Yellow, 0.54, -0.28, 0.47, -0.48)
        .Wheels(Yellow, 0.3, -0.52, 0.4, 0.66)
        .Show(12, -20);
}
