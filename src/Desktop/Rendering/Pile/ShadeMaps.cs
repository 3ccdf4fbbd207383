using System.Runtime.CompilerServices;
using Vantrel.Desktop.Rendering.Gpu;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>
/// Shadows without a second pass over the triangles: points on the meshes' surfaces are dropped into two small, blurred
/// maps of height. One is seen from the sun and casts shadows; one is seen from the eye and darkens what lies deep.
/// Both span the view. Heights count towards the eye, from the plane through the origin.
/// </summary>
internal sealed class ShadeMaps : IDisposable
{
    /// <summary>Whatever is higher casts its shadow as from this height, and darkens nothing round it.</summary>
    private const float Ceiling = 5;

    /// <summary>A surface looks for its shadow this far outside itself, so that it does not shade itself.</summary>
    private const float Clearance = 0.11f;

    /// <summary>A shadow is full where its caster is this much higher.</summary>
    private const float Penumbra = 0.6f;

    /// <summary>Shadows of their true length would leave the floor of a full box without any light.</summary>
    private const float Shortening = 0.7f;
    private const float LowestSun = 0.5f;

    private readonly HeightMap _sun = new(96, 172, [0.29f, 0.225f, 0.1f, 0.03f], widensPoints: true);
    private readonly HeightMap _sky = new(48, 86, [0.24f, 0.2f, 0.12f, 0.06f]);
    private readonly ConditionalWeakTable<Mesh, SurfacePoints> _points = [];
    private Vector2 _span;
    private bool _hasFirstHalf;

    /// <summary>How far a shadow falls for each unit of height, as a share of the view.</summary>
    private Vector2 _fall;

    public static float FloorDepth(in Lens lens) => lens.ToScreen(Vector3.Zero).Z;

    /// <summary>Whether the last update did only half of the work. Another one is then due, even if nothing moves.</summary>
    public bool IsHalfMade { get; private set; }

    /// <summary>Makes the maps anew, at once or over two frames, and adds the tiles whose shade has changed.</summary>
    public void Update(List<PlacedMesh> meshes, in Lens lens, Vector3 sunDirection, TileMask stale, bool inHalves)
    {
        if (!(inHalves && _hasFirstHalf))
        {
            _sun.Begin();
            _sky.Begin();
        }
        _span = lens.Extents * 2;
        _fall = -sunDirection.AsVector2() * Shortening / MathF.Max(LowestSun, -sunDirection.Z) / _span;
        var toHeights = Matrix4x4.CreateScale(1 / _span.X, 1 / _span.Y, -1) * Matrix4x4.CreateTranslation(0.5f, 0.5f, FloorDepth(lens));
        foreach (var placed in meshes)
        {
            if (placed.CastsShadow)
                Drop(PointsDue(placed, inHalves), placed.ToView * toHeights);
        }
        IsHalfMade = inHalves;
        _hasFirstHalf = inHalves && !_hasFirstHalf;
        if (!_hasFirstHalf)
            Finish(stale);
    }

    private ReadOnlySpan<Vector3> PointsDue(in PlacedMesh placed, bool inHalves)
    {
        var points = _points.GetValue(placed.Mesh, static mesh => new(mesh)).For(PlacedMesh.LargestScale(placed.ToView));
        return !inHalves ? points : _hasFirstHalf ? points.AsSpan(points.Length / 2) : points.AsSpan(0, points.Length / 2);
    }

    private void Finish(TileMask stale)
    {
        foreach (var change in _sky.Finish())
            stale.Add(change.Area);
        foreach (var change in _sun.Finish())
            stale.Add(ShadedBy(change));
    }

    private void Drop(ReadOnlySpan<Vector3> points, in Matrix4x4 toHeights)
    {
        foreach (var point in points)
        {
            var placed = Vector3.Transform(point, toHeights);
            var height = float.MinNative(placed.Z, Ceiling);
            _sun.Raise(placed.AsVector2() + _fall * height, height);
            if (height < Ceiling)
                _sky.Raise(placed.AsVector2(), height);
        }
    }

    /// <summary>
    /// The part of the view whose shadow a changed cell can alter. Only heights near the change count:
    /// what lies above the old and the new height stays lit, and what lies far below both stays in full shadow.
    /// </summary>
    private Area ShadedBy(in HeightChange change)
    {
        var swept = change.Area.Moved(-_fall * change.Higher).Join(change.Area.Moved(-_fall * MathF.Max(0, change.Lower - Penumbra)));
        var margin = new Vector2(Clearance) / _span;
        return new(swept.Min - margin, swept.Max + margin);
    }

    public void Bind(ShaderProgram program)
    {
        program.SetTexture("sunMap", 1, _sun.Texture);
        program.SetTexture("skyMap", 2, _sky.Texture);
        program.Set("maps", new Vector4(Vector2.One / _span, _fall.X, _fall.Y));
        program.Set("limits", new Vector4(Ceiling, Clearance, Penumbra, 0));
    }

    public void Dispose()
    {
        _sun.Dispose();
        _sky.Dispose();
    }
}
