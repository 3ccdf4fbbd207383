/*
 * Builds the bar from flat facets and its paper from a rounded box. Square moves its sloping
 * planes to a given centre by adding the centre's x and y, weighted by each plane's direction, to
 * W.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A bar of six squares, with silver paper at one end.</summary>
internal sealed class Chocolate : Recipe
{
    /// <summary>
    /// Three heights with a square at -0.31 and 0.31 each make six. The bar ends at -0.65 and the
    /// paper reaches up to about -0.3, so they overlap and no gap shows at the slanted edge.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .AddFacets(Bar((0, 0.2, 0), 0.64, 0.85, 0.1), Cocoa)
        .With([0.78, 0.26, -0.26], (bar, y) => bar.AddFacets(Square(-0.31, y), Brown).AddFacets(Square(0.31, y), Brown))
        .Add(Silver, Box(0.72, 0.42, 0.27, 0.07).Move(0, -0.72).Keep(0.03, Below(-0.42).Lean(-9)))
        .Paint(Red, Below(-0.72))
        .Show(-8, 12)
        .Sized(0.95);

    /// <summary>A square that stands out on both faces, with sloping sides.</summary>
    private static Vector4[] Square(double x, double y) =>
    [
        .. Bar((x, y, 0), 1, 1, 0.22),
        .. from plane in Girdle(4, 40, 0.28).Concat(Girdle(4, -40, 0.28)).ToArray().Turn(90)
           select plane with { W = plane.W + plane.X * (float)x + plane.Y * (float)y + 0.035f * MathF.Abs(plane.X) },
    ];
}
