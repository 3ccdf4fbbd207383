/*
 * Builds a carrot from a root with painted ridges and a tuft of three leaves, the outer two made
 * from one tube and its mirror image.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>A long orange cone with three ridges and a green tuft.</summary>
internal sealed class Carrot : Recipe
{
    /// <summary>
    /// The leaves start at 0.5, below the root's top at 0.62, so they are anchored inside it.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Orange.Fade(0xFF6A10, 0, -1.2), Vase((0, -1.15), (0.16, -1.02), (0.4, -0.3), (0.56, 0.3), (0.4, 0.6), (0, 0.62)))
        .Paint(0xCF4E08, Patch(0, 0, 0.3, 0.04).At((-0.35, 0.2, 0), (0.32, -0.15, 0), (-0.28, -0.52, 0)))
        .Add(Green.Fade(Lime, 0.7, 1.4), Join(0.06,
            Tube((0, 0.5, 0, 0.1), (0, 0.9, 0.05, 0.18), (0.02, 1.3, 0.05, 0.12)),
            Tube((0.05, 0.5, 0, 0.1), (0.27, 0.85, 0, 0.17), (0.55, 1.1, 0, 0.11)).Mirror()))
        .Show(0, 0, -20)
        .Sized(1.07);
}
