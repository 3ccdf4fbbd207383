using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Regions;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Medieval;

/// <summary>A green egg of overlapping scales, with gold cracks.</summary>
internal sealed class DragonEgg : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(new Ink(0x4CC642).Glazed, Vase((0, -0.95), (0.45, -0.82), (0.77, -0.3), (0.68, 0.35), (0.36, 0.9), (0, 1.05)))
        .With([(0.55, 0), (0.15, 1), (-0.25, 0), (-0.62, 1)], (egg, row) =>
            egg.Paint(row.Item2 == 0 ? new Ink(0x1B7F45).Glazed : Green.Glazed, Scales(row.Item1, row.Item2)))
        .Paint(Gold, Stroke(0.055, (-0.1, 1.1), (0.12, 0.62), (-0.16, 0.32), (0.18, 0.02), (0.02, -0.3)));

    /// <summary>All that lies below a row of scallops; every other row is shifted by half a scale.</summary>
    private static Shape Scales(double y, int shifted) =>
        point => (point.Y - (float)y - 0.13f + 0.26f * MathF.Abs(MathF.Sin((point.Turns() * 6 + shifted * 0.5f) * MathF.PI))) * 0.7f;
}
