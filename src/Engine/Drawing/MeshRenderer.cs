namespace Vantrel.Engine.Drawing;

/// <summary>Shows a mesh at its node, once for each material, to every camera that sees the node's layer.</summary>
public sealed class MeshRenderer : Component
{
    public Mesh? Mesh { get; set; }
    public Material[] Materials { get; set; } = [new()];

    /// <summary>The first material; setting it replaces the whole list.</summary>
    public Material Material
    {
        get => Materials[0];
        set => Materials = [value];
    }

    /// <summary>Marks that choose this renderer for a <see cref="MaskPass"/>, whatever its layer.</summary>
    public uint RenderMask { get; set; } = 1;

    public bool CastsShadow { get; set; } = true;

    /// <summary>Lets it cast its shadow on the pile even while <see cref="CollectedObjects"/> lays it over the slot bar.</summary>
    public bool ShadesPileWhenCollected { get; set; }

    /// <summary>The box round the mesh in world space.</summary>
    public Bounds Bounds => (Mesh?.Bounds ?? default).Transformed(Node.WorldMatrix);

    protected override void OnEnable() => Scenery.Current.Renderers.Add(this);

    /// <summary>From a node's own space to the world as it is drawn in this frame.</summary>
    public static Matrix4x4 DrawnMatrix(Node node)
    {
        for (var moved = node; moved is not null; moved = moved.Parent)
        {
            if (moved.Get<IDrawnPose>() is not { } source || !source.TryGetDrawnPose(out var position, out var rotation))
                continue;
            var turn = Matrix4x4.CreateFromQuaternion(rotation * Quaternion.Conjugate(moved.Rotation));
            return node.WorldMatrix * Matrix4x4.CreateTranslation(-moved.Position) * turn * Matrix4x4.CreateTranslation(position);
        }
        return node.WorldMatrix;
    }

    protected override void OnDisable() => Scenery.Current.Renderers.Remove(this);
}
