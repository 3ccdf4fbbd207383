using Jitter2.Dynamics;

namespace Vantrel.Engine.Simulation;

/// <summary>Helps a pile come to rest. Round items would roll for ever.</summary>
internal static class Rest
{
    private const float RollingDrag = 4;
    private const float SlowSpeed = 1;
    private const float SlowDrag = 6;

    /// <summary>Brakes a body that touches something; one in flight is left alone.</summary>
    public static void Calm(RigidBody body)
    {
        if (body.Contacts.Count == 0)
            return;

        ref var motion = ref body.Data;
        var isSlow = motion.Velocity.Length() < SlowSpeed;
        motion.AngularVelocity *= 1 - (RollingDrag + (isSlow ? SlowDrag : 0)) * Clock.FixedStep;
        if (isSlow)
            motion.Velocity *= 1 - SlowDrag * Clock.FixedStep;
    }
}
