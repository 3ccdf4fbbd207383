using Vantrel.Desktop.Rendering.Flat;
using Vantrel.Desktop.Rendering.Gpu;
using Vantrel.Desktop.Rendering.Pile;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// A driver finishes compiling a shader only when it first draws with it, anew for each way of blending and each kind of texture.
/// This draws with them ahead of time, and nothing of it is seen.
/// </summary>
internal static class Rehearsal
{
    private static readonly Vector2 _size = new(16);

    private static readonly Vector3[] _corners = [Vector3.Zero, Vector3.UnitX, Vector3.UnitY];
    private static readonly Mesh _triangle = new(
        nameof(Rehearsal), [.. _corners.Select(corner => new Vertex(corner, -Vector3.UnitZ, Vector4.One))], [0, 1, 2])
    { RoughTriangles = [] };

    public static IEnumerable<Action> Of(MeshPainter painter) =>
    [
        () => Draw(painter, Shading.Lit, isOpaque: true, isShadowed: true),
        () => Draw(painter, Shading.Lit, isOpaque: true, isShadowed: true, isRough: true),
        () => Draw(painter, Shading.Lit, isOpaque: true),
        () => Draw(painter, Shading.Lit, isOpaque: false),
        () => Draw(painter, Shading.Unlit, isOpaque: true, testsDepth: false),
        () => Draw(painter, Shading.Unlit, isOpaque: false),
        () => Draw(painter, Shading.Rim, isOpaque: false),
    ];

    /// <summary>A width or height that is a power of two makes the driver compile another variant, so several sizes are drawn.</summary>
    public static IEnumerable<Action> Of(PatchPainter painter) =>
    [
        () => Draw(painter, Texture.White, Sampling.None),
        () => Draw(painter, new(3, 4), Sampling.Filtered),
        () => Draw(painter, new(4, 3), Sampling.Filtered),
        () => Draw(painter, new(4, 4), Sampling.Filtered),
    ];

    private static void Draw(
        MeshPainter painter, Shading shading, bool isOpaque, bool isShadowed = false, bool isRough = false, bool testsDepth = true)
    {
        using var target = new RenderTarget(_size);
        using var shade = isShadowed ? new ShadeMaps() : null;
        var surface = new Surface(shading, Color.White, testsDepth, TwoSided: true, isOpaque);
        painter.Begin(target, new(-Vector3.UnitZ, Quaternion.Identity, 1, _size, -1, 1), [], shade, isRough);
        painter.Draw(new(_triangle, surface, CastsShadow: false, Matrix4x4.Identity, default, Area.Unit));
    }

    private static void Draw(PatchPainter painter, Texture texture, Sampling sampling)
    {
        using var copy = new GpuTexture(texture);
        painter.Begin(new(Framebuffer: 0, _size, Vector2.Zero, KeepsPixels: true), _size);
        painter.Add(new(copy.Id, BottomRowFirst: false, Area.Unit, 0, 3) { Sampling = sampling }, Area.Unit, new FlatVertex[3]);
        painter.Finish();
    }
}
