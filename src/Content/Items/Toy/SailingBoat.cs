/*
 * Builds the boat from the hull up: deck, mast and two sails, the white one with a red band.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Toy;

/// <summary>A teal hull under a white and a yellow sail.</summary>
internal sealed class SailingBoat : Recipe
{
    /// <summary>
    /// The egg is halved at its own middle before it moves, which puts the deck at -0.32. Moved
    /// first, it would lose only what lies above 0.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Teal, Egg(1.12, 0.75, 0.55).Keep(0.08, Below(0)).Move(0, -0.32))
        .Paint(White, Above(-0.5))
        .Paint(Wood, Egg(0.92, 0.1, 0.38).Move(0, -0.32))
        .Add(Wood, Pill((0.04, -0.4, 0), (0.04, 1.15, 0), 0.075))
        .Add(White.Matt, Cushion(0.18, 0.3, (0.12, -0.2), (0.12, 1.08), (1, -0.2)))
        .Paint(Red, Band(0.1, 0.1))
        .Add(Yellow.Matt, Cushion(0.18, 0.3, (-0.06, -0.2), (-0.06, 0.9), (-0.85, -0.2)))
        .Show(8);
}
