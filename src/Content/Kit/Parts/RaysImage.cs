using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Content.Kit.Parts;

/// <summary>
/// Twelve rays that fade outwards. They often fill the screen, where a painted picture would be blurred or take long.
/// So each ray is a triangle, and a tiny texture makes the two long sides smooth.
/// </summary>
internal sealed class RaysImage : Image
{
    private const int Count = 12;
    private const float HalfRay = 0.25f / Count;
    private const float Opacity = 0.55f;
    private const float EdgePixels = 1.5f;

    /// <summary>Where an edge begins and ends in the texture.</summary>
    private const float Clear = 0.125f, Full = 0.875f;

    /// <summary>
    /// One side of a ray runs along u, the other along v. What the two cut off adds up, or the tips would shine where they meet.
    /// </summary>
    private static readonly Texture _edges = new(4, 4, White([
        0, 0, 0, 0,
        0, 0, 0, 85,
        0, 0, 85, 170,
        0, 85, 170, 255,
    ]));

    protected override void Paint(Brush brush, in Appearance appearance)
    {
        var radius = Rect.Size.X / 2;
        var edge = EdgePixels / appearance.Scale.X;
        if (radius < edge)
            return;

        // A triangle reaches half an edge beyond its ray on both sides, so its tip lies behind the centre.
        var (sin, cos) = MathF.SinCos(HalfRay * MathF.Tau);
        var behind = edge / 2 / sin;
        var side = (radius + behind) / cos;
        var width = 2 * sin * cos * side;
        var across = Clear + (Full - Clear) * width / edge;

        var end = appearance with { Tint = appearance.Tint with { A = 0 } };
        var start = appearance with { Tint = appearance.Tint with { A = appearance.Tint.A * Opacity * (1 + behind / radius) } };
        for (var i = 0; i < Count; i++)
        {
            var turns = (float)i / Count;
            var tip = Rect.Local.Center - Painting.Towards(turns, behind);
            brush.Triangle(
                new Paint(_edges),
                start.Corner(tip, new(Clear)),
                end.Corner(tip + Painting.Towards(turns - HalfRay, side), new(across, Clear)),
                end.Corner(tip + Painting.Towards(turns + HalfRay, side), new(Clear, across)));
        }
    }

    private static byte[] White(byte[] alphas) => [.. alphas.SelectMany(alpha => Enumerable.Repeat(alpha, Texture.BytesPerPixel))];
}
