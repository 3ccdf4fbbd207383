namespace Vantrel.Engine.Simulation;

/// <summary>A ball. It stays round under an uneven scale, as large as the largest axis makes it.</summary>
public sealed class SphereCollider : Collider
{
    public float Radius { get; set => Reshape(ref field, value); } = 0.5f;
    public Vector3 Center { get; set => Reshape(ref field, value); }

    private protected override ConvexShape[] CreateShapes() => [new ConvexShape(this, [Center], Radius)];
}
