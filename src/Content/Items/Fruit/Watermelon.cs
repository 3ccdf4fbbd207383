/*
 * Models a slice of watermelon as a cut disc, with rind, flesh and seeds painted in layers.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A thick half-moon slice with green rind and black seeds.</summary>
internal sealed class Watermelon : Recipe
{
    /// <summary>
    /// The order of the paints matters: the pink dot covers the middle of the pale one and leaves a
    /// ring of 0.1. The seed numbers run from -2 to 2, so the seeds lean by -68, -34, 0, 34 and 68
    /// degrees about the centre.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Green, Disc(1.05, 0.3, 0.1).Keep(0.08, Below(0.1)))
        .Paint(new Ink(0xE4F7C4).Matt, Dot(0, 0, 0.9))
        .Paint(new Ink(0xFF5480).Matt, Dot(0, 0, 0.8))
        .Paint(Pupil, All([.. Enumerable.Range(-2, 5).Select(seed => Oval(0, -0.52, 0.06, 0.105).Lean(34 * seed))]))
        .Show(14, -10)
        .Sized(0.9);
}
