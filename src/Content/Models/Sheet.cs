using Vantrel.Content.Items.Sculpting;

namespace Vantrel.Content.Models;

/// <summary>Meshes that are simple enough to be written down as rows of vertices.</summary>
internal static class Sheet
{
    public static Mesh Of(string name, int rows, int columns, Func<int, int, Vertex> vertexAt) => new(
        name,
        [.. Enumerable.Range(0, rows * columns).Select(i => vertexAt(i / columns, i % columns))],
        [
            .. from row in Enumerable.Range(0, rows - 1)
               from column in Enumerable.Range(0, columns - 1)
               from corner in (int[])[0, columns + 1, 1, 0, columns, columns + 1]
               select (ushort)(row * columns + column + corner),
        ]);

    /// <summary>A vertex of something that shines by itself.</summary>
    public static Vertex Glowing(Vector3 position, Ink ink, float opacity) =>
        new(position, Vector3.UnitY, ink.At(position) with { W = opacity });

    /// <summary>Makes a node that shows a mesh of glowing vertices from both sides.</summary>
    public static Node PlaceGlowing(this Mesh mesh, Node parent, bool overEverything = false)
    {
        var node = new Node(mesh.Name, parent);
        var material = new Material { Shading = Shading.Unlit, TwoSided = true, DepthTest = !overEverything };
        node.Add(new MeshRenderer { Mesh = mesh, Material = material, CastsShadow = false });
        return node;
    }
}
