namespace Vantrel.Engine.Drawing;

/// <summary>A corner of a mesh.</summary>
/// <param name="Position">In the mesh's own space.</param>
/// <param name="Normal">Of length 1.</param>
/// <param name="Color">Red, green and blue as displayed; the fourth number is gloss on a lit material, opacity on an unlit one.</param>
/// <param name="Shade">1 under the open sky, 0 where other parts close in.</param>
public readonly record struct Vertex(Vector3 Position, Vector3 Normal, Vector4 Color, float Shade = 1);

/// <summary>
/// Triangles with coloured corners; never changed once made, and safe to make on any thread. The front of a triangle
/// a, b, c is the side to which Cross(b - a, c - a) points.
/// </summary>
public sealed class Mesh
{
    public Mesh(string name, Vertex[] vertices, ushort[] triangles)
    {
        Name = name;
        Vertices = vertices;
        Triangles = triangles;
        if (vertices.Length == 0)
            return;
        Bounds = vertices.Aggregate(Bounds.Around(vertices[0].Position, default), (bounds, vertex) => bounds.Including(vertex.Position));
        Radius = vertices.Max(vertex => Vector3.Distance(vertex.Position, Bounds.Center));
        LeastOpacity = vertices.Min(vertex => vertex.Color.W);
    }

    public string Name { get; }
    public Vertex[] Vertices { get; }
    public ushort[] Triangles { get; }

    /// <summary>Fewer triangles over the same corners, good enough for a mesh that tumbles among many.</summary>
    public ushort[] RoughTriangles { get => field ?? Triangles; init; }

    /// <summary>The same surface in more triangles, for a graphics card to draw. It may reach a little beyond this mesh's bounds.</summary>
    public Mesh? Fine { get; init; }

    public Bounds Bounds { get; }

    /// <summary>The distance of the farthest corner from the centre of the bounds.</summary>
    public float Radius { get; }

    /// <summary>The opacity of its most translucent corner, when it is drawn with an unlit material.</summary>
    internal float LeastOpacity { get; }
}
