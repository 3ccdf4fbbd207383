/*
 * Stacks the burger from the bottom up in one chain, each layer a solid of its own, and paints the
 * seeds on the top bun.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>A sesame bun with a wide green frill, cheese and a patty.</summary>
internal sealed class Burger : Recipe
{
    /// <summary>
    /// The cheese sinks only beyond radius 0.72, by half the excess: 0.14 at radius 1, so its
    /// corners droop over the patty. The seeds are a ring of three and a lower ring of six.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Bread, Can(0.84, 0.2, 0.18).Move(0, -0.6))
        .Add(new Ink(0x6E3419).Matt, Can(0.92, 0.18, 0.16).Move(0, -0.3))
        .Add(Yellow, Box(0.76, 0.06, 0.76, 0.05).Turn(0, 45).Bend(point => -0.5 * Math.Max(point.FromAxis() - 0.72, 0)).Move(0, -0.09))
        .Add(0x62C22C, Can(0.98, 0.09, 0.08).Bend(point => 0.06 * point.Wave(7) * point.FromAxis()).Move(0, 0.07))
        .Add(new Ink(0xE59A3E).Fade(0xC2661C, 0.2, 0.8), Egg(0.9, 0.68, 0.9).Keep(0.14, Above(0)).Move(0, 0.12))
        .Paint(Cream, All(Ball(0.08).Move(0, 0.76, 0.28).Around(3), Ball(0.085).Move(0, 0.56, 0.67).Around(6, 30)))
        .Show(20);
}
