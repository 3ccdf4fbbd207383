/*
 * Builds the aeroplane from a tapered tube, two pairs of wings from one helper, a fin and a
 * propeller.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Vehicle;

/// <summary>A short round blue body with broad white wings and a tail fin.</summary>
internal sealed class Aeroplane : Recipe
{
    /// <summary>
    /// The red starts at 0.95, so it colours the tips of the main wings, whose span is 1.2, but not
    /// the tail's, which end at 0.56.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Blue.Glazed, Tube((-0.95, 0.1, 0, 0.15), (-0.35, 0.02, 0, 0.34), (0.35, 0, 0, 0.42), (0.66, -0.02, 0, 0.34)))
        .Paint(new Ink(0xB8E8FF).Glazed, Egg(0.26, 0.22, 0.28).Move(0.42, 0.34))
        .Add(White, All(Wing(0.32, 1.2, 0.11).Move(0.14, -0.02), Wing(0.18, 0.56, 0.08).Move(-0.88, 0.14)))
        .Paint(Red, Before(0.95).BothFaces())
        .Add(Red, Slab(0.08, 0.07, (-1.05, 0.15), (-1.13, 0.72), (-0.87, 0.72), (-0.53, 0.15)))
        .Add(Yellow, Join(0.04, Egg(0.08, 0.13, 0.48).Turn(20).Move(1.04, 0), Ball(0.15).Move(1.04, 0)))
        .Show(58, -6, 25)
        .Sized(1.13);

    /// <summary>
    /// Lays a rounded patch flat and keeps a layer of it. Chord, span and thickness are half sizes.
    /// </summary>
    private static Shape Wing(double chord, double span, double thickness) =>
        Patch(0, 0, chord, span, chord * 0.8).Turn(90).Keep(thickness * 1.5, Band(0, thickness));
}
