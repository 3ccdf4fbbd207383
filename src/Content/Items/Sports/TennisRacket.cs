/*
 * Builds the racket upright from frame, grip and two sets of strings, and tilts it at the end for
 * showing.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>An oval blue frame with a white net and a long dark grip.</summary>
internal sealed class TennisRacket : Recipe
{
    /// <summary>
    /// The strings shorten away from the middle to follow the oval. Upright ones measure 0.72 -
    /// 0.45|x|, so 0.67 at 0.11 and 0.57 at 0.33; level ones 0.6 - 0.7y², so 0.6 at 0 and 0.46 at
    /// 0.44.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Blue.Glazed, Join(0.06,
            Hoop(0.6, 0.13).Stretch(1, 1.16, 2.15).Move(0, 0.5),
            Pill((0.3, -0.12, 0), (0, -0.55, 0), 0.1).Mirror()))
        .Add(Black.Matt, Pill((0, -0.6, 0), (0, -1.2, 0), 0.16))
        .Paint(Yellow, Below(-1.18))
        .With([-0.33, -0.11, 0.11, 0.33], (racket, x) => racket.AddFacets(Bar((x, 0.5, 0), 0.035, 0.72 - Math.Abs(x) * 0.45, 0.04), White))
        .With([-0.44, -0.22, 0, 0.22, 0.44], (racket, y) => racket.AddFacets(Bar((0, 0.5 + y, 0), 0.6 - y * y * 0.7, 0.035, 0.03), White))
        .Show(0, 0, -30);
}
