/*
 * Builds the rocket around its upright axis: a turned body with painted nose and window, then fins
 * and a flame.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A fat white body with a red nose, red fins and a round window.</summary>
internal sealed class Rocket : Recipe
{
    /// <summary>
    /// The smaller blue dot covers the middle of the gold one and leaves a ring 0.1 wide, so their
    /// order matters. One slab, repeated four times from 45 degrees, gives the fins.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(White, Vase((0, -0.85), (0.34, -0.8), (0.6, -0.3), (0.55, 0.4), (0.24, 1), (0, 1.2)))
        .Paint(Red, All(Above(0.62), Below(-0.62)))
        .Paint(Gold, Dot(0, 0.12, 0.32))
        .Paint(new Ink(0x1C9CF2).Glazed, Dot(0, 0.12, 0.22))
        .Add(Red, Slab(0.1, 0.08, Loop((0.3, -0.15), (0.85, -0.6), (0.92, -1.1), (0.3, -0.8))).Turn(0, -90).Around(4, 45))
        .Add(Orange.Matt.Fade(Yellow, -0.9, -1.25), Pill((0, -0.85, 0), (0, -1.25, 0), 0.26, 0.07))
        .Sized(1.07);
}
