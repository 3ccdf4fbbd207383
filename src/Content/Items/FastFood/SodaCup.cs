/*
 * Builds the soda cup in one chain of turned cup, lid and straw.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>A tapered blue cup with a white lid and a bent red straw.</summary>
internal sealed class SodaCup : Recipe
{
    /// <summary>
    /// The blue dot is painted over the white one and leaves a ring 0.11 wide. The lid overhangs
    /// the rim by 0.12, and the straw starts inside it at 0.5.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Blue, Lathe(0.05, (0.42, -0.95), (0.6, 0.45)))
        .Paint(White, Dot(0, -0.25, 0.3))
        .Paint(Sky, Dot(0, -0.25, 0.19))
        .Add(White, Join(0.04, Can(0.72, 0.09, 0.07).Move(0, 0.48), Can(0.52, 0.1, 0.07).Move(0, 0.58)))
        .Add(Red, Wire(0.095, (0, 0.5, 0), (0.08, 1.08, 0), (0.5, 1.25, 0)))
        .Show(14)
        .Sized(1.07);
}
