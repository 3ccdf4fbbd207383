using System.Runtime.CompilerServices;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>
/// Shadows without a second pass over the triangles: points on the meshes' surfaces are dropped into two small, blurred
/// maps of height. One is seen from the sun and casts shadows; one is seen from the eye and darkens what lies deep.
/// </summary>
internal sealed class ShadeMaps : IDisposable
{
    /// <summary>The maps span a little more than the view, so that nothing blurs across their edges into it.</summary>
    private const float Margin = 1.1f;

    private readonly HeightMap _sun = new(108, 192, [0.29f, 0.225f, 0.1f, 0.03f]);
    private readonly HeightMap _sky = new(54, 96, [0.24f, 0.2f, 0.12f, 0.06f]);
    private readonly ConditionalWeakTable<Mesh, SurfacePoints> _points = [];
    private Vector2 _span;
    private Vector2 _fall;

    public void Update(List<PlacedMesh> meshes, in ShadeLayout layout)
    {
        (_span, _fall) = (layout.Lens.Extents * 2 * Margin, layout.Fall);
        var toHeights = Matrix4x4.CreateScale(1 / _span.X, 1 / _span.Y, -1) * Matrix4x4.CreateTranslation(0.5f, 0.5f, ShadeLayout.FloorDepth(layout.Lens));
        _sun.Clear();
        _sky.Clear();
        foreach (var placed in meshes)
        {
            if (placed.CastsShadow)
                Drop(_points.GetValue(placed.Mesh, static mesh => new(mesh)).For(PlacedMesh.LargestScale(placed.ToView)), placed.ToView * toHeights);
        }
        _sun.BlurAndUpload();
        _sky.BlurAndUpload();
    }

    private void Drop(Vector3[] points, in Matrix4x4 toHeights)
    {
        var fall = _fall / _span;
        foreach (var point in points)
        {
            var placed = Vector3.Transform(point, toHeights);
            float height = float.MinNative(placed.Z, ShadeLayout.Ceiling);
            _sun.RaiseAround(placed.AsVector2() + fall * height, height);
            if (height < ShadeLayout.Ceiling)
                _sky.Raise(placed.AsVector2(), height);
        }
    }

    public void Bind(ShaderProgram program)
    {
        program.SetTexture("sunMap", 1, _sun.Texture);
        program.SetTexture("skyMap", 2, _sky.Texture);
        program.Set("maps", new Vector4(Vector2.One / _span, _fall.X, _fall.Y));
        program.Set("ceiling", new Vector4(ShadeLayout.Ceiling));
    }

    public void Dispose()
    {
        _sun.Dispose();
        _sky.Dispose();
    }
}
