using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Inks;
using static Vantrel.Content.Items.Sculpting.Points;
using static Vantrel.Content.Items.Sculpting.Solids;

namespace Vantrel.Content.Items.Dessert;

/// <summary>A thick hook with red and white stripes.</summary>
internal sealed class CandyCane : Recipe
{
    public override Figure Sculpt() => new Figure()
        .Add(Red.Glazed, Tube(
            (0.35, -1.1, 0, 0.28), (0.35, -0.4, 0, 0.28), (0.35, 0.35, 0, 0.28),
            (0.2, 0.78, 0, 0.28), (-0.15, 0.92, 0, 0.28), (-0.5, 0.75, 0, 0.28), (-0.62, 0.32, 0, 0.28)))
        .Paint(White.Glazed, point => FromWhole((Along(point) + point.Z * 0.5) * 1.9) * 0.5f - 0.105f)
        .Show(0, 0, -15);

    /// <summary>How far along the cane a point lies: up the shaft, then round the hook.</summary>
    private static float Along(Vector3 point) =>
        point is { Y: < 0.4f, X: > -0.1f } ? point.Y - 0.4f : 0.5f * (MathF.PI / 2 - MathF.Atan2(point.X + 0.14f, point.Y - 0.4f));
}
