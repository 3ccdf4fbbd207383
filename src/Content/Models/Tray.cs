using Vantrel.Content.Items.Sculpting;
using static Vantrel.Content.Items.Sculpting.Curves;

namespace Vantrel.Content.Models;

/// <summary>The play box: a periwinkle floor at height 0 in a gold rim, which lies just outside the invisible walls. It has no collider.</summary>
internal static class Tray
{
    private const float HalfWidth = 4.1f, HalfLength = 4.55f, CornerRadius = 0.36f;
    private const int CornerPoints = 9;

    private static readonly Vector3 _centre = new(0, 0, 3.6f);
    private static readonly Ink _floor = new(0x7E8FE0, 0), _outline = new(0x2B1C5A, 0);
    private static readonly Ink _gold = new Ink(0xFFE24F, 0.8f).Fade(0xFFA21A, (0, 0, HalfLength), (0, 0, -HalfLength));

    /// <summary>From the floor over the rim: distance outside the walls, height, outward tilt of the normal in degrees, ink and shade.</summary>
    private static readonly (float Outward, float Height, float Tilt, Ink Ink, float Shade)[] _profile =
    [
        (-HalfWidth, 0, 0, _floor, 1), (-0.7f, 0, 0, _floor, 1), (-0.3f, 0, 0, _floor, 0.86f), (-0.1f, 0.03f, -25, _floor, 0.62f),
        (-0.03f, 0.48f, -70, _floor, 0.6f), (-0.03f, 0.48f, 0, _outline, 1), (0.01f, 0.5f, 0, _outline, 1),
        (0.01f, 0.5f, -55, _gold, 1), (0.05f, 0.58f, -25, _gold, 1), (0.11f, 0.6f, 0, _gold, 1), (0.17f, 0.58f, 25, _gold, 1),
        (0.21f, 0.5f, 55, _gold, 1), (0.21f, 0.5f, 0, _outline, 1), (0.255f, 0.48f, 0, _outline, 1), (0.255f, 0, 90, _outline, 1),
    ];

    private static readonly Mesh _mesh = Sheet.Of(nameof(Tray), _profile.Length, 4 * CornerPoints + 1, VertexAt);

    public static void Build(Node root)
    {
        root.LocalPosition = _centre;
        root.Add(new MeshRenderer { Mesh = _mesh, CastsShadow = false });
    }

    private static Vertex VertexAt(int row, int column)
    {
        var (outward, height, tilt, ink, shade) = _profile[row];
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
