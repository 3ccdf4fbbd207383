/*
 * Models an accordion by setting four faceted pleats around a red core, between two mirrored
 * boxes.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Instrument;

/// <summary>Two blue ends with white pleats between them, and keys.</summary>
internal sealed class Accordion : Recipe
{
    /// <summary>
    /// The core reaches 0.6 to each side and the boxes begin at 0.8 - 0.27 = 0.53, so the core ends
    /// inside them. The black keys are 0.47 deep against the box's 0.44 and so stand out by 0.03.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .With([-0.42, -0.14, 0.14, 0.42], (accordion, x) => accordion.AddFacets(Pleat(x), White, 0xD9DFEE))
        .AddFacets(Bar((0, 0, 0), 0.6, 0.52, 0.3), Red)
        .Add(Blue.Satin, Box(0.27, 0.72, 0.44, 0.1).Move(0.8, 0).Mirror())
        .Paint(White, All(Patch(-0.82, 0, 0.16, 0.56), Dot(0, 0, 0.08).Row(3, 0.34).Lean(90).Move(0.8, 0)))
        .With([-0.36, -0.12, 0.12, 0.36], (accordion, y) => accordion.AddFacets(Bar((-0.76, y, 0), 0.1, 0.05, 0.47), Pupil))
        .Show(14, 12)
        .Sized(0.95);

    /// <summary>
    /// Edits the planes of a facet solid directly. Moving a plane by x along X adds its normal's X
    /// times x to W, and the term with |Y| pushes planes that face up or down outwards, which
    /// stretches the pleat by 0.24 each way. Both need the normals as they are after the turn.
    /// </summary>
    private static Vector4[] Pleat(double x) =>
    [
        .. from plane in Girdle(4, 42, 0.32).Concat(Girdle(4, -42, 0.32)).ToArray().Turn(0, 0, 90)
           select plane with { W = plane.W + plane.X * (float)x + 0.24f * MathF.Abs(plane.Y) },
    ];
}
