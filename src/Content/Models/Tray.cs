using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;

namespace Vantrel.Content.Models;

/// <summary>
/// The play box: a periwinkle floor at height 0 in a gold rim, which lies just outside the invisible walls.
/// It has no collider.
/// </summary>
internal static class Tray
{
    private const float HalfWidth = 4.1f, HalfLength = 4.55f, CornerRadius = 0.36f;
    private const int CornerPoints = 9;

    private static readonly Vector3 _centre = new(0, 0, 3.6f);
    private static readonly Ink _periwinkle = new(0x7E8FE0, 0), _outline = new(0x2B1C5A, 1);

    private static readonly Mesh _floor = Sweep(nameof(Tray),
        new(-HalfWidth, 0, _periwinkle), new(-0.7f, 0, _periwinkle), new(-0.3f, 0, _periwinkle, Shade: 0.86f),
        new(-0.1f, 0.03f, _periwinkle, Tilt: -25, Shade: 0.62f), new(-0.03f, 0.48f, _periwinkle, Tilt: -70, Shade: 0.6f));

    private static readonly Mesh _rim = Sweep("Rim",
        new(-0.03f, 0.48f, _outline), new(0.01f, 0.5f, _outline),
        new(0.01f, 0.5f, Gilding(0xF5B81E, 0xDE8408)),
        new(0.06f, 0.58f, Gilding(0xFFDC45, 0xFFA51C)),
        new(0.13f, 0.6f, Gilding(0xFFF29A, 0xFFC544)),
        new(0.17f, 0.58f, Gilding(0xFFDC45, 0xFFA51C)),
        new(0.21f, 0.5f, Gilding(0xFFC928, 0xE88E0C)),
        new(0.21f, 0.5f, _outline), new(0.255f, 0.48f, _outline), new(0.255f, 0, _outline));

    /// <summary>
    /// A line all round the tray: how far outside the walls it runs, how high, and how far its normal tilts outward in degrees.
    /// </summary>
    private readonly record struct Contour(float Outward, float Height, Ink Ink, float Tilt = 0, float Shade = 1);

    public static void Build(Node root)
    {
        root.LocalPosition = _centre;
        root.Add(new MeshRenderer { Mesh = _floor, CastsShadow = false });
        // The rim's light is painted on, like that of the interface round it. If it were lit, the pile's shadows would blot the gold.
        _rim.PlaceGlowing(root);
    }

    private static Ink Gilding(uint top, uint bottom) => new Ink(top, 1).Fade(bottom, (0, 0, HalfLength), (0, 0, -HalfLength));

    private static Mesh Sweep(string name, params Contour[] contours) =>
        Sheet.Of(name, contours.Length, 4 * CornerPoints + 1, (row, column) => VertexAt(contours[row], column));

    private static Vertex VertexAt(Contour contour, int column)
    {
        var (outward, height, ink, tilt, shade) = contour;
        var (corner, step) = Math.DivRem(column % (4 * CornerPoints), CornerPoints);
        var (across, along) = OnCircle(90 * (corner + step / (CornerPoints - 1.0)), 1);
        var away = (across, 0.0, along).ToVector();
        var radius = MathF.Max(CornerRadius + outward, 0);
        var pivot = new Vector3(corner < 2 ? 1 : -1, 0, corner is 0 or 3 ? 1 : -1)
            * new Vector3(HalfWidth + outward - radius, 0, HalfLength + outward - radius);
        var position = pivot + away * radius + Vector3.UnitY * height;
        var (sine, cosine) = float.SinCosPi(tilt / 180);
        return new(position, away * sine + Vector3.UnitY * cosine, ink.At(position), shade);
    }
}
