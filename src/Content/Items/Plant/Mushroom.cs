/*
 * Builds a mushroom from a stalk and a cap, with the dots and the pale underside painted on the
 * cap.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Plant;

/// <summary>A domed red cap with white dots on a thick pale stalk.</summary>
internal sealed class Mushroom : Recipe
{
    /// <summary>
    /// The dot balls are centred almost on the cap's surface, so each cuts a round spot. The
    /// underside's radius of 0.8 leaves a red rim.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Cream, Lathe(0.05, Smooth((0.3, -0.95), (0.44, -0.72), (0.34, -0.25), (0.3, 0.1))))
        .Add(Red.Glazed, Egg(0.98, 0.86, 0.98).Keep(0.14, Above(0)).Move(0, -0.05))
        .Paint(White, All(Ball(0.24).Move(0, 0.3, 0.88).Around(5), Ball(0.21).Move(0, 0.72, 0.42).Around(3, 60)))
        .Paint(new Ink(0xF0CFA0).Matt, Core(0.8).Within(Below(0.02)))
        .Show(12)
        .Sized(1.07);
}
