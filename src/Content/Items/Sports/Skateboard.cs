/*
 * Builds the skateboard lying flat, in one chain from the deck through its bolt of white to the
 * axles and wheels.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Facets;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sports;

/// <summary>A long purple board with curled ends and four yellow wheels.</summary>
internal sealed class Skateboard : Recipe
{
    /// <summary>
    /// The bend lifts a point by 0.9 * (|X| - 0.7)²: nothing up to 0.7, and 0.225 at X = 1.2.
    /// Without the Max the square would lift the middle too, by 0.44 at X = 0.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Purple, Stroke(0.46, (-0.85, 0), (0.85, 0)).Turn(90).Keep(0.08, Band(0, 0.09))
            .Bend(point => 0.9 * Math.Pow(Math.Max(Math.Abs(point.X) - 0.7, 0), 2)))
        .Paint(White, Stencil((-0.6, 0.02), (0.05, 0.22), (0.05, 0.06), (0.6, -0.02), (-0.05, -0.22), (-0.05, -0.06)).Turn(90))
        .With([-0.62, 0.62], (board, x) => board.AddFacets(Bar((x, -0.22, 0), 0.08, 0.16, 0.3), Grey))
        .Add(Yellow, Disc(0.22, 0.12, 0.07).Move(0.62, -0.34, 0.46).Mirror().BothFaces())
        .Show(44, -10, 24);
}
