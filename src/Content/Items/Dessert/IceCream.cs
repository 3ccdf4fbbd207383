/*
 * Builds the cone and paints its waffle pattern before the two scoops are added.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Points;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A mint and a cream scoop on a waffle cone.</summary>
internal sealed class IceCream : Recipe
{
    /// <summary>
    /// Min unites the two sets of grooves, as a point is painted where either value is negative.
    /// </summary>
    public override Figure Sculpt() => new Figure()
        .Add(Bread, Lathe(0.05, (0.06, -1.05), (0.56, 0)))
        .Paint(new Ink(0xB9702A).Matt, point => MathF.Min(Groove(point, 1), Groove(point, -1)))
        .Add(0x4FD68A, Join(0.06,
            Egg(0.7, 0.56, 0.7).Move(0, 0.3),
            Ring(0.58, 0.17).Bend(point => 0.05 * point.Wave(6) * point.FromAxis()).Move(0, 0.04)))
        .Add(Cream, Egg(0.52, 0.44, 0.52).Move(0, 0.84))
        .Show(8)
        .Sized(1.13);

    /// <summary>
    /// A groove lies where the sum is within 0.1 of a whole number, since 0.1 * 0.4 is 0.04. Four
    /// per turn is whole, so the pattern closes; the opposite hands make the lines cross.
    /// </summary>
    private static float Groove(Vector3 point, int hand) => FromWhole(point.Turns() * 4 + hand * point.Y * 1.6) * 0.4f - 0.04f;
}
