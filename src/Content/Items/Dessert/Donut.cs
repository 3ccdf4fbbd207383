/*
 * Builds the donut from one hoop and paints icing edge and sprinkles onto it.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A ring with wavy pink icing and coloured sprinkles.</summary>
internal sealed class Donut : Recipe
{
    /// <summary>
    /// A paint function colours where it is negative, so the dough shows where z is nearer the
    /// middle than 0.1 to 0.2, a limit that waves seven times round the ring.
    /// </summary>
    public override Figure Sculpt()
    {
        Ink[] sprinkles = [White, Yellow, Sky];
        return new Figure()
            .Add(Pink.Glazed, Hoop(0.62, 0.38))
            .Paint(Bread, point => MathF.Abs(point.Z) - 0.15f - 0.05f * MathF.Sin(7 * MathF.Atan2(point.Y, point.X)))
            .With(sprinkles.Index(), (donut, sprinkle) => donut.Paint(sprinkle.Item, Sprinkle(sprinkle.Index)))
            .Show(-14)
            .Sized(0.9);
    }

    /// <summary>
    /// Three spokes for each of three colours, offset by 40 degrees, give nine evenly spread
    /// places. A fourth colour would return to the first one's angles.
    /// </summary>
    private static Shape Sprinkle(int number) =>
        Patch(0, 0, 0.13, 0.05, 0.01).Lean(30 + 55 * number).Move(0, 0.58 + 0.05 * number).Spokes(3, 40 * number);
}
