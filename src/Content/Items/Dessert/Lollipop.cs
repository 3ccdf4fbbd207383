/*
 * Builds the lollipop by painting twisted wedges on an orange disc.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A flat spiral of all colours on a white stick.</summary>
internal sealed class Lollipop : Recipe
{
    public override Figure Sculpt()
    {
        // Five colours fill five of six wedges and the orange base shows as the sixth; a further
        // colour needs a larger wedge count.
        Ink[] colours = [Yellow, Green, Blue, Purple, Red];
        return new Figure()
            .Add(Orange.Glazed, Egg(0.8, 0.8, 0.32).Move(0, 0.4))
            .With(colours.Index(), (sweet, arm) => sweet.Paint(arm.Item.Glazed, Swirled(Wedge(arm.Index, 6)).Move(0, 0.4)))
            .Paint(White, Dot(0, 0.4, 0.14))
            .Add(White, Pill((0, -0.3, 0), (0, -1.1, 0), 0.12));
    }

    /// <summary>
    /// Turns the point by 2.8 radians per unit of radius before asking the region, about 128
    /// degrees at the rim of 0.8. Halving tempers the steeper values without moving the edge.
    /// </summary>
    private static Shape Swirled(Shape region) =>
        point => region(Vector3.Transform(point, Quaternion.CreateFromAxisAngle(Vector3.UnitZ, point.AsVector2().Length() * 2.8f))) / 2;
}
