/*
 * Sculpts a shield as one bent slab whose outline also bounds its paint.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Medieval;

/// <summary>Curved and red, with a pointed foot, a white cross and a gold rim.</summary>
internal sealed class Shield : Recipe
{
    public override Figure Sculpt()
    {
        (double, double)[] outline = Symmetric([(0, 1), (0.4, 0.84), .. Smooth((0.84, 0.82), (0.82, 0.1), (0.52, -0.6), (0, -1.08))])[..^1];
        // The bow is zero on the middle line and grows with the square of x, to about -0.155 at x
        // 0.84. Red and white stop at the same shrunken outline, which leaves the gold bare as a
        // rim.
        return new Figure()
            .Add(Gold, Slab(0.2, 0.1, outline).Bow(point => -0.22 * point.X * point.X))
            .Paint(Red.Satin, Stencil(outline).Puff(-0.15))
            .Paint(White, All(Stripe(0, 0.13), Band(0.2, 0.13)).Within(Stencil(outline).Puff(-0.15)))
            .Sized(0.9);
    }
}
