using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Vantrel.Engine.Simulation;

/// <summary>
/// A hard landing can drive one bent item through another. Their hulls then push both ways at once and never part.
/// So of the deep contacts between two items only those count that push the items away from each other.
/// </summary>
internal sealed class Untangler : INarrowPhaseFilter
{
    private const float DeepContact = 0.04f;

    public bool Filter(
        RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        if (penetration < DeepContact)
            return true;

        var first = shapeA.RigidBody!;
        var second = shapeB.RigidBody!;
        return !IsLoose(first) || !IsLoose(second) || JVector.Dot(normal, second.Position - first.Position) > 0;
    }

    private static bool IsLoose(RigidBody body) => body.MotionType == MotionType.Dynamic || Sleep.Of(body).IsAsleep;
}
