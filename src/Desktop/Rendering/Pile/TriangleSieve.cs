using System.Runtime.CompilerServices;

namespace Vantrel.Desktop.Rendering.Pile;

/// <summary>
/// Picks the triangles of a mesh that face the eye and reach into given tiles. A software driver takes ten times as long as this
/// to throw a triangle away, and most are thrown away: of the neighbours of a moving item only slivers are drawn again.
/// </summary>
internal sealed class TriangleSieve
{
    /// <summary>A margin in pixels, because the driver moves corners a little when it rounds them.</summary>
    private static readonly Vector2 _slack = new(0.01f);

    private Vector2[] _places = [];
    private ushort[] _kept = [];

    /// <summary>The result holds until the next call.</summary>
    public ReadOnlySpan<ushort> Sift(in PlacedMesh placed, ushort[] triangles, in Lens lens, Vector2 pixels, TileMask tiles)
    {
        Project(placed, placed.Mesh.Vertices.AsSpan(0, triangles.Max() + 1), lens);
        if (_kept.Length < triangles.Length)
            _kept = new ushort[triangles.Length * 2];
        float turnedAway = placed.Surface.TwoSided ? 0 : placed.IsMirrored ? -1 : 1;
        var isWhollyIn = tiles.Contains(placed.Covers);
        var count = 0;
        for (var i = 0; i < triangles.Length; i += 3)
        {
            var a = _places[triangles[i]];
            var b = _places[triangles[i + 1]];
            var c = _places[triangles[i + 2]];

            // Every triangle is written, and kept only if the count moves on. This saves a branch that the processor cannot predict.
            _kept[count] = triangles[i];
            _kept[count + 1] = triangles[i + 1];
            _kept[count + 2] = triangles[i + 2];
            var faces = Vector2.Cross(b - a, c - a) * turnedAway <= 0 & MayHoldAPixel(a * pixels, b * pixels, c * pixels);
            count += (isWhollyIn ? faces : faces && tiles.Touches(a, b, c)) ? 3 : 0;
        }
        return _kept.AsSpan(0, count);
    }

    /// <summary>A triangle paints only the pixels whose centres it covers, so one that lies between the centres can be left out.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool MayHoldAPixel(Vector2 a, Vector2 b, Vector2 c) => Vector2.LessThanAll(
        Vector2.Round(Vector2.MinNative(a, Vector2.MinNative(b, c)) - _slack),
        Vector2.Round(Vector2.MaxNative(a, Vector2.MaxNative(b, c)) + _slack));

    private void Project(in PlacedMesh placed, ReadOnlySpan<Vertex> vertices, in Lens lens)
    {
        if (_places.Length < vertices.Length)
            _places = new Vector2[vertices.Length * 2];
        var scale = Matrix4x4.CreateScale(new Vector3(new Vector2(0.5f) / lens.Extents, 1));
        var toShares = placed.ToView * scale * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0);
        for (var i = 0; i < vertices.Length; i++)
            _places[i] = Vector3.Transform(vertices[i].Position, toShares).AsVector2();
    }
}
