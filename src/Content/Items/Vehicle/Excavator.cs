/*
 * Builds the excavator from the tracks up: a joined base and cab, then the arm and its bucket.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>An orange cab on black tracks, with a bent arm and a bucket.</summary>
internal sealed class Excavator : Recipe
{
    /// <summary>
    /// The band gives the arm its depth, 0.14 to either side. The bucket is half a disc, cut along
    /// a leaning line before it moves; its centre lies 0.31 from the arm's end, within its radius
    /// of 0.36.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Black, Box(0.68, 0.22, 0.17, 0.16).Move(-0.4, -0.62, 0.32).BothFaces())
        .Paint(Grey, Patch(-0.4, -0.62, 0.5, 0.08, 0.07))
        .Add(Orange.Satin, Join(0.03, Box(0.6, 0.22, 0.42, 0.08).Move(-0.45, -0.22), Box(0.36, 0.36, 0.38, 0.1).Move(-0.3, 0.2)))
        .Paint(0xCDEFFF, Patch(-0.3, 0.24, 0.23, 0.19, 0.04))
        .Add(Orange.Satin, Stroke(0.13, (0.05, -0.1), (0.5, 0.78), (1.05, 0.2)).Keep(0.06, Band(0, 0.14).Turn(90)))
        .Add(Slate, Disc(0.36, 0.28, 0.06).Keep(0.04, Below(0).Lean(50)).Move(0.92, -0.08))
        .Show(12, -16);
}
