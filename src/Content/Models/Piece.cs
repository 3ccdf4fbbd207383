using Vantrel.Content.Items.Sculpting;
using Vantrel.Content.Items.Storing;

namespace Vantrel.Content.Models;

/// <summary>One sculpted piece of a model. Its origin is the point about which it turns.</summary>
internal sealed class Piece(string model, string name, float scale, int triangles, Func<Figure> sculpt) : Recipe
{
    public override string Name => $"{model}.{name}";

    public override string SourceFile => model;

    public override int Triangles => triangles;

    public override Figure Sculpt() => sculpt().Scaled(scale);

    /// <summary>Makes a node of the piece's name, at a place given in the units and axes of the drawing.</summary>
    public Node Place(Node parent, double x = 0, double y = 0, double z = 0)
    {
        var node = new Node(name, parent) { LocalPosition = (x, y, -z).ToVector() * scale };
        node.Add(new MeshRenderer { Mesh = Castings.Get(this, triangles).Mesh });
        return node;
    }
}
