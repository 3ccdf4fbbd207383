/*
 * Builds the milkshake in one chain: glass and foot are joined and painted before cream, cherry
 * and straw are added.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.FastFood;

/// <summary>A tall flared glass on a foot, with a cream swirl and a cherry.</summary>
internal sealed class Milkshake : Recipe
{
    /// <summary>
    /// The stripes span -0.62 to 0.22, clear of the pale glass below -0.74 and above 0.32. Above
    /// has no upper limit, so it is painted before the cream is added.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Pink.Glazed, Join(0.1,
            Lathe(0.04, Smooth((0.1, -0.85), (0.26, -0.55), (0.4, -0.05), (0.58, 0.4))),
            Egg(0.48, 0.13, 0.48).Move(0, -1)))
        .Paint(Rose.Glazed, Sectors(5).Within(Band(-0.2, 0.42)))
        .Paint(new Ink(0xCDEFFF).Glazed, All(Below(-0.74), Above(0.32)))
        .Add(White, Join(0.04, Egg(0.54, 0.24, 0.54).Move(0, 0.54), Egg(0.36, 0.22, 0.36).Move(0, 0.8)))
        .Add(Red.Glazed, Ball(0.19).Move(0, 1.1))
        .Add(Teal, Pill((0.25, 0.6, 0), (0.6, 1.2, 0), 0.075))
        .Show(10)
        .Sized(1.07);
}
