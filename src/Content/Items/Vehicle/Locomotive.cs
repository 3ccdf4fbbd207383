/*
 * Builds the locomotive from a joined boiler and chimney with gold trim, then the cab, its roof,
 * the frame and the wheels.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>A round black boiler with a tall chimney, red wheels and a red cab.</summary>
internal sealed class Locomotive : Recipe
{
    /// <summary>
    /// Large and small wheels stand on one line: -0.42 - 0.35 and -0.53 - 0.24 both give -0.77. A
    /// new radius needs a new height. The roof starts at 0.66, just below the cab's top at 0.68,
    /// which leaves no gap.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x353448).Glazed, Join(0.04,
            Can(0.4, 0.62, 0.14).Lean(90).Move(0.35, 0),
            Lathe(0.03, (0.13, 0.3), (0.14, 0.62), (0.25, 0.88)).Move(0.62, 0)))
        .Paint(Gold, All(Stripe(0.18, 0.06), Above(0.78), Ball(0.17).Move(0.98, 0)))
        .Add(Red, Box(0.38, 0.52, 0.42, 0.07).Move(-0.58, 0.16))
        .Paint(0xCDEFFF, Patch(-0.58, 0.36, 0.2, 0.16, 0.04))
        .AddFacets(Bar((-0.58, 0.72, 0), 0.47, 0.06, 0.5), Black)
        .AddFacets(Bar((0, -0.38, 0), 1, 0.09, 0.3), Black)
        .Add(Red, All(
            Disc(0.35, 0.1, 0.06).Move(-0.52, -0.42, 0.44),
            Disc(0.24, 0.1, 0.06).Row(2, 0.52).Move(0.42, -0.53, 0.38)).BothFaces())
        .Paint(Gold, Dot(-0.52, -0.42, 0.15))
        .Show(12, -20);
}
