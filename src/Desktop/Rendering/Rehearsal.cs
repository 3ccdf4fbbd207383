using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>A driver finishes compiling a shader only when it first draws with it, anew for each way of blending. This draws with them ahead of time.</summary>
internal static class Rehearsal
{
    private static readonly Vector2 _size = new(16);

    private static readonly Mesh _triangle = new(
        nameof(Rehearsal), [.. ((Vector3[])[Vector3.Zero, Vector3.UnitX, Vector3.UnitY]).Select(corner => new Vertex(corner, -Vector3.UnitZ, Vector4.One))], [0, 1, 2]);

    public static IEnumerable<Action> Of(MeshPainter painter) =>
    [
        () => Draw(painter, Shading.Lit, isOpaque: true, isShadowed: true),
        () => Draw(painter, Shading.Lit, isOpaque: true),
        () => Draw(painter, Shading.Unlit, isOpaque: true),
        () => Draw(painter, Shading.Unlit, isOpaque: false),
        () => Draw(painter, Shading.Rim, isOpaque: false),
    ];

    private static void Draw(MeshPainter painter, Shading shading, bool isOpaque, bool isShadowed = false)
    {
        using var target = new RenderTarget(_size);
        using var shade = isShadowed ? new ShadeMaps() : null;
        var surface = new Surface(shading, Blend.Normal, Color.White, null, default, DepthTest: true, TwoSided: true, isOpaque);
        painter.Begin(target, new(-Vector3.UnitZ, Quaternion.Identity, 1, _size, -1, 1), [], shade);
        painter.Draw(new(_triangle, surface, CastsShadow: false, Matrix4x4.Identity, default, Area.Unit), Area.Unit);
    }
}
