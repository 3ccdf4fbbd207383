/*
 * Builds the scooter from one smoothly joined body with a lamp, then the seat, the handlebar and
 * the wheels.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>Pink, with a low step, a front shield and two small wheels.</summary>
internal sealed class Scooter : Recipe
{
    /// <summary>
    /// The lamp is painted before the seat is added, while the body is still the latest part. The
    /// handlebar runs across from -0.48 to 0.48 and the wheels lie on the middle plane, so neither
    /// needs mirroring.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Pink.Glazed, Join(0.1,
            Egg(0.55, 0.36, 0.36).Move(-0.52, -0.15),
            Box(0.5, 0.09, 0.28, 0.08).Move(0.1, -0.42),
            Egg(0.16, 0.56, 0.36).Lean(12).Move(0.58, 0.05),
            Egg(0.32, 0.18, 0.22).Move(0.78, -0.32),
            Pill((0.52, 0.4, 0), (0.48, 0.72, 0), 0.11, 0.16)))
        .Paint(Yellow.Glazed, Ball(0.15).Move(0.64, 0.73))
        .Add(Cream, Box(0.38, 0.11, 0.24, 0.1).Move(-0.48, 0.26))
        .Add(Black, Pill((0.42, 0.76, -0.48), (0.42, 0.76, 0.48), 0.08))
        .Add(Black, Disc(0.29, 0.15, 0.1).At((-0.6, -0.58, 0), (0.8, -0.58, 0)))
        .Paint(White, Dot(0, 0, 0.14).At((-0.6, -0.6, 0), (0.8, -0.6, 0)))
        .Show(12, -22)
        .Sized(1.07);
}
