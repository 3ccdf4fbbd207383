/*
 * Builds everything upright along the y axis and then turns it by 90 degrees to lie sideways.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>A thick bar between two six-sided weights.</summary>
internal sealed class Dumbbell : Recipe
{
    public override Figure Sculpt()
    {
        // The negative distance on the downward plane puts the inner face at y 0.38, so the weight
        // spans 0.38 to 0.98, clear of the centre.
        Vector4[] weight =
            [.. Girdle(6, 0, 0.5), .. Girdle(6, 45, 0.99), .. Girdle(6, -45, 0.03), new(0, 1, 0, 0.98f), new(0, -1, 0, -0.38f)];
        // BothEnds must come before Lean, since it mirrors along y. The bar reaches 1.08 and so
        // sticks out 0.1 beyond each weight.
        return new Figure()
            .With([90, -90], (dumbbell, side) =>
                dumbbell.AddFacets(weight.Turn(0, 0, side), new Ink(0x3A3950).Satin, new Ink(0x4C4B66).Satin))
            .Add(Silver, Can(0.17, 1.08, 0.06).Lean(90))
            .Add(Red, Can(0.3, 0.07, 0.04).Move(0, 0.36).BothEnds().Lean(90))
            .Show(15, -18, 20);
    }
}
