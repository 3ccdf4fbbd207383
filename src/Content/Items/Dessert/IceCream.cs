using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Points;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A mint and a cream scoop on a waffle cone.</summary>
internal sealed class IceCream : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(Bread, Lathe(0.05, (0.05, -1.15), (0.52, 0)))
        .Paint(new Ink(0xB9702A).Matt, point => MathF.Min(Groove(point, 1), Groove(point, -1)))
        .Add(0x4FD68A, Join(0.06, Ball(0.62).Move(0, 0.32), Ring(0.54, 0.14).Move(0, 0.04)))
        .Paint(Cocoa, Ball(0.1).Move(0, 0.42, 0.6).Around(5, 20))
        .Add(Cream, Ball(0.48).Move(0, 0.98));

    private static float Groove(Vector3 point, int hand) => FromWhole(point.Turns() * 4 + hand * point.Y * 1.6) * 0.4f - 0.04f;
}
