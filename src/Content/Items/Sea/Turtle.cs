/*
 * Trims an egg into a shell with a flattened back, paints both sides differently, then adds
 * flippers and a head.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Sea;

/// <summary>A domed plated shell with four flippers and a small head.</summary>
internal sealed class Turtle : Recipe
{
    /// <summary>
    /// Keep holds on to what lies in front of z -0.2 and softens the rim. Spokes sets six plates 60
    /// degrees apart, the first 30 degrees from the top. The wood lines follow the cream coat,
    /// which would otherwise cover them.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(0x1F8540, Egg(0.76, 0.8, 0.55).Keep(0.1, Before(-0.2)))
        .Paint(0x62C646, All(
            Stencil(Polygon(6, 0.27)),
            Stencil((-0.13, 0.32), (0.13, 0.32), (0.27, 0.62), (-0.27, 0.62)).Spokes(6, 30)).InFront())
        .Paint(0xF2DC8C, Behind(0))
        .Paint(Wood, All(Stripe(0, 0.03), Band(0.22, 0.03).BothEnds()).Within(Behind(-0.12)))
        .Add(0x8FD94E, All(Egg(0.17, 0.36, 0.12).Lean(-62).Move(0.82, 0.42), Egg(0.16, 0.26, 0.12).Lean(-140).Move(0.58, -0.72)).Mirror())
        .Add(0x8FD94E, Egg(0.3, 0.33, 0.27).Move(0, 0.98, 0.06))
        .Paint(Pupil, Dot(0.14, 1.08, 0.07).Mirror().InFront());
}
