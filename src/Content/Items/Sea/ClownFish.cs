/*
 * Builds an egg-shaped body with painted bands, then a tail and fins that overlap it as a second
 * part.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>An orange oval with two white bands and a fan tail.</summary>
internal sealed class ClownFish : Recipe
{
    /// <summary>
    /// White goes on after black and is narrower: 0.11 against 0.15, and 0.1 against 0.14. Each
    /// band so keeps a black border 0.04 wide on both sides.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Orange.Glazed, Egg(0.85, 0.62, 0.42).Move(0.15, 0))
        .Paint(Black, All(Stripe(0.32, 0.15), Stripe(-0.27, 0.14)))
        .Paint(White, All(Stripe(0.32, 0.11), Stripe(-0.27, 0.1)))
        .SideEyes(0.68, 0.12, 0.115)
        .Add(0xFF6512, All(Cushion(0.13, 0.2, Loop((-0.5, 0), (-1.05, 0.5), (-1.18, 0), (-1.05, -0.5))),
            Egg(0.42, 0.26, 0.1).Lean(-10).Move(0.02, 0.6), Egg(0.26, 0.18, 0.1).Lean(35).Move(0, -0.62)));
}
