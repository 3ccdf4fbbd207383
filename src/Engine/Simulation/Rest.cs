using Jitter2.Dynamics;

namespace Vantrel.Engine.Simulation;

/// <summary>Helps a pile come to rest. Round items would roll for ever, and one that stirs keeps all that touch it awake.</summary>
internal static class Rest
{
    private const float RollingDrag = 4;
    private const float SlowSpeed = 1;
    private const float SlowDrag = 6;
    private const float SleepSpeed = 0.35f;
    private const float SleepSpin = 0.8f;
    private const float SleepAfter = 0.3f;

    public static void Prepare(RigidBody body)
    {
        body.DeactivationThreshold = (SleepSpin, SleepSpeed);
        body.DeactivationTime = TimeSpan.FromSeconds(SleepAfter);
    }

    /// <summary>Brakes a body that touches something; one in flight is left alone.</summary>
    public static void Calm(RigidBody body)
    {
        if (body.Contacts.Count == 0) return;

        ref var motion = ref body.Data;
        bool isSlow = motion.Velocity.Length() < SlowSpeed;
        motion.AngularVelocity *= 1 - (RollingDrag + (isSlow ? SlowDrag : 0)) * Clock.FixedStep;
        if (isSlow) motion.Velocity *= 1 - SlowDrag * Clock.FixedStep;
    }
}
