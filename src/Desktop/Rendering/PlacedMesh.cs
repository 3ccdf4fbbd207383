using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering;

/// <summary>
/// A mesh as one lens sees it: its matrix into the lens's space, its box there, and the share of the view that it may cover.
/// </summary>
internal readonly record struct PlacedMesh(Mesh Mesh, Surface Surface, bool CastsShadow, Matrix4x4 ToView, Bounds InView, Area Covers)
{
    /// <summary>Room for the smoothing of edges.</summary>
    private const float BorderPixels = 2;

    public bool IsMirrored => ToView.GetDeterminant() < 0;

    /// <summary>What is drawn of a mesh: all but the slowest graphics cards have time for the fine one.</summary>
    public static Mesh Drawn(Mesh mesh) => Gl.IsSoftware || Quality.Level == 0 ? mesh : mesh.Fine ?? mesh;

    public static PlacedMesh Of(in MeshDraw draw, in Lens lens)
    {
        var toView = draw.World * lens.WorldToView;
        var drawn = Drawn(draw.Mesh);
        var box = drawn.Bounds.Transformed(toView);

        // A turned box is much larger than the mesh in it; the ball round the mesh is often the closer fit.
        var radius = drawn.Radius * LargestScale(toView);
        var ball = Bounds.Around(box.Center, new(radius));
        box = new(Vector3.Max(box.Min, ball.Min), Vector3.Min(box.Max, ball.Max));
        var reach = box.Size.AsVector2() + new Vector2(2 * BorderPixels / lens.PixelsPerUnit);
        var covers = Area.Around(box.Center.AsVector2() / lens.Extents / 2 + new Vector2(0.5f), reach / lens.Extents / 2);
        return new(draw.Mesh, draw.Surface, draw.Renderer.CastsShadow && draw.Surface.IsOpaque, toView, box, covers);
    }

    public static float LargestScale(in Matrix4x4 matrix) =>
        MathF.Sqrt(MathF.Max(matrix.X.LengthSquared(), MathF.Max(matrix.Y.LengthSquared(), matrix.Z.LengthSquared())));

    /// <summary>Opaque meshes first and nearest first, so that hidden pixels are never lit; then the others from the back.</summary>
    public static int DrawingOrder(PlacedMesh a, PlacedMesh b) => (a.Surface.IsOpaque, b.Surface.IsOpaque) switch
    {
        (true, true) => a.InView.Max.Z.CompareTo(b.InView.Max.Z),
        (false, false) => (b.InView.Center.Z, a.Surface.Shading).CompareTo((a.InView.Center.Z, b.Surface.Shading)),
        (var opaque, _) => opaque ? -1 : 1,
    };
}
