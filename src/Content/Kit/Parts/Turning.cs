namespace Vantrel.Content.Kit.Parts;

/// <summary>Turns its node clockwise for ever, on real time.</summary>
public sealed class Turning : Component
{
    public float DegreesPerSecond { get; set; }

    protected override void OnUpdate() =>
        Node.LocalAngles = new Vector3(0, 0, (Node.LocalAngles.Z - DegreesPerSecond * Clock.RealDelta) % 360);
}
