/*
 * Models a blueberry from a flattened egg, a bent star for the crown and a leaf.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Fruit;

/// <summary>A dark berry with a five-pointed crown.</summary>
internal sealed class Blueberry : Recipe
{
    /// <summary>
    /// A stencil has no depth of its own, so the lime star, laid flat, would mark the top as well
    /// without Below(0). The crown is laid flat before it is bent, because the bend lifts by
    /// distance from the upright axis: 0.4 * 0.62 * 0.62 raises the tips by about 0.15, while the
    /// centre stays put.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x22349E).Fade(0x3563E6, -0.7, 0.7), Egg(0.95, 0.82, 0.95))
        .Paint(Lime, Stencil(Star(5, 0.26, 0.12)).Turn(90).Within(Below(0)))
        .Add(new Ink(0x17246E),
            Slab(0.1, 0.07, Star(5, 0.62, 0.32)).Turn(-90).Bend(point => 0.4 * point.FromAxis() * point.FromAxis()).Move(0, 0.78))
        .Paint(0x10173F, Core(0.2))
        .Add(Green, Leaf(0.75, 0.26).Turn(-55, 0, -62).Move(0.45, 0.62, -0.3))
        .Show(42);
}
