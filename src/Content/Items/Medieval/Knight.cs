/*
 * Sculpts a chess horse from three overlapping parts: a flat head, a silver tube down its back and
 * a round foot.
 */
using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Medieval;

/// <summary>A black chess horse on a round foot.</summary>
internal sealed class Knight : Recipe
{
    public override Figure Sculpt()
    {
        Ink ebony = new(0x3A3950, 1);
        (double, double)[] head = Loop(
            (-0.42, -0.65), (0.42, -0.65), (0.3, -0.25), (0.1, 0.14), (0.45, 0.08),
            (0.76, 0.1), (0.8, 0.38), (0.3, 0.82), (-0.15, 0.86), (-0.5, 0.35));
        // The head's lowest points, at y -0.65, reach into the foot's upper disc around y -0.68,
        // so that no gap shows between them. The green coat is held below y -1, which keeps it on
        // the underside of the foot.
        return new Figure()
            .Add(ebony, Join(0.06, Slab(0.28, 0.18, head), Pill((-0.02, 0.78, 0.12), (-0.06, 1.1, 0.16), 0.14, 0.05).BothFaces()))
            .Paint(White, Dot(0.24, 0.54, 0.085))
            .Add(Silver, Tube((-0.18, 0.84, 0, 0.13), (-0.52, 0.45, 0, 0.16), (-0.6, -0.05, 0, 0.14), (-0.54, -0.45, 0, 0.1)))
            .Add(ebony, Join(0.05, Can(0.7, 0.14, 0.1).Move(0, -0.92), Can(0.55, 0.13, 0.08).Move(0, -0.68)))
            .Paint(Gold, Band(-0.74, 0.06))
            .Paint(Green.Matt, Core(0.55).Within(Below(-1)))
            .Show(8, -10);
    }
}
