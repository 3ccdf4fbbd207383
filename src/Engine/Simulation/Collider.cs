namespace Vantrel.Engine.Simulation;

/// <summary>The solid shape of a node, which follows its scale. On a node without a <see cref="Body"/> it is fixed scenery.</summary>
public abstract class Collider : Component
{
    private Solid? _solid;
    private ConvexShape[]? _shapes;

    /// <summary>The tight box round the shape in world space, right at any moment.</summary>
    public Bounds Bounds
    {
        get
        {
            Bounds? all = null;
            foreach (var shape in Shapes)
            {
                var bounds = shape.BoundsAt(Node);
                all = all?.Including(bounds) ?? bounds;
            }

            return all ?? Bounds.Around(Node.Position, default);
        }
    }

    /// <summary>The mesh that rays are tested against, where the shape is only a rough stand-in for it.</summary>
    internal virtual Mesh? Surface => null;

    internal ConvexShape[] Shapes => _shapes ??= CreateShapes();

    private protected abstract ConvexShape[] CreateShapes();

    protected override void OnAttach() => _solid = Node.GetOrAdd<Solid>();

    protected override void OnEnable() => _solid?.Invalidate();

    private protected void Reshape<T>(ref T setting, T value)
    {
        setting = value;
        _shapes = null;
        _solid?.Invalidate();
    }

    protected override void OnDisable() => _solid?.Invalidate();
}
