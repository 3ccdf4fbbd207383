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

    /// <summary>
    /// Clear where u or v is 0.125, and white where both are 0.875 or more. Between them what the two sides cut off adds up,
    /// or the tips would shine where they meet.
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
        var across = 0.125f + 0.75f * width / edge;

        var clear = appearance with { Tint = appearance.Tint with { A = 0 } };
        var bright = appearance with { Tint = appearance.Tint with { A = appearance.Tint.A * Opacity * (1 + behind / radius) } };
        for (var i = 0; i < Count; i++)
        {
            var turns = (float)i / Count;
            var tip = Rect.Local.Center - Painting.Towards(turns, behind);
            brush.Triangle(
                new Paint(_edges),
                bright.Corner(tip, new(0.125f)),
                clear.Corner(tip + Painting.Towards(turns - HalfRay, side), new(across, 0.125f)),
                clear.Corner(tip + Painting.Towards(turns + HalfRay, side), new(0.125f, across)));
        }
    }

    private static byte[] White(byte[] alphas) => [.. alphas.SelectMany(alpha => Enumerable.Repeat(alpha, Texture.BytesPerPixel))];
}
