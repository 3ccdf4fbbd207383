/*
 * Models a guitar as a thick slab cut from a mirrored outline, with a blended neck and two
 * strings.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>A waisted orange body with a dark hole and a long neck.</summary>
internal sealed class Guitar : Recipe
{
    /// <summary>
    /// The outline's first point lies on the middle line and is its own mirror image, so [..^1]
    /// drops the last point, which would repeat it in the closed loop. The strings run from 0.25 -
    /// 0.9 = -0.65, at the painted bridge, up to 1.15 on the head. Their front at 0.3 is just above
    /// the neck's at 0.28.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Orange.Satin, Slab(0.25, 0.09,
            Loop(Symmetric((0, -1.12), (0.58, -0.96), (0.72, -0.52), (0.44, -0.12), (0.54, 0.2), (0.3, 0.46), (0, 0.46))[..^1])))
        .Paint(Brown, Band(0, 0.17).Turn(90))
        .Paint(Cocoa, All(Dot(0, -0.12, 0.23), Patch(0, -0.66, 0.28, 0.06)))
        .Add(Cocoa, Join(0.03, Box(0.14, 0.5, 0.12, 0.05).Move(0, 0.64, 0.16), Box(0.23, 0.2, 0.13, 0.06).Move(0, 1.2, 0.13)))
        .With([-0.06, 0.06], (guitar, x) => guitar.AddFacets(Bar((x, 0.25, 0.26), 0.02, 0.9, 0.04), Cream))
        .Show(0, 0, -28);
}
