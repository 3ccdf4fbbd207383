/*
 * Builds a strawberry from a body with three rings of painted seeds, a collar bent from a flat
 * star, and a stalk; the seeds are painted before the collar is added.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>A pointed pink heart with large pale seeds and a green collar.</summary>
internal sealed class Strawberry : Recipe
{
    /// <summary>
    /// The bend lowers the collar by the square of the distance from the axis: a tip at 0.88 drops
    /// about 0.28, an inner corner at 0.36 only 0.05.
    /// </summary>
    public override Figure Sculpt()
    {
        var berry = Vase((0, -1), (0.28, -0.86), (0.7, -0.15), (0.84, 0.35), (0.55, 0.7), (0, 0.72));
        return new Figure()
            .Add(new Ink(0xFF4F86).Glazed.Fade(Pink, -0.4, 0.7), berry)
            .Paint(0xFFF2B8, All(
                Oval(0, -0.6, 0.055, 0.09).Around(4),
                Oval(0, -0.24, 0.06, 0.1).Around(6, 30),
                Oval(0, 0.14, 0.065, 0.1).Around(7)))
            .Add(Green, Cushion(0.1, 0.14, Star(6, 0.88, 0.36)).Turn(-90)
                .Bend(point => -0.36 * point.FromAxis() * point.FromAxis()).Move(0, 0.82))
            .Add(Green, Pill((0, 0.8, 0), (0.1, 1.15, 0), 0.09, 0.11))
            .Show(16)
            .Sized(1.07);
    }
}
