using Jitter2.Dynamics;

namespace Vantrel.Engine.Simulation;

/// <summary>
/// A body that is squeezed is pushed harder from both sides in every step. As soon as one side gave way, all that force would
/// shoot it out of the box. So its contacts forget their force before it grows too strong.
/// </summary>
internal static class Jam
{
    /// <summary>
    /// So much only makes a body hop when it is let loose. With less, a squeezed one would tremble and sink into its neighbours.
    /// </summary>
    private const float StrongestForce = 75;

    public static void Ease(RigidBody body)
    {
        foreach (var contact in body.Contacts)
        {
            if (Force(ref contact.Handle.Data) <= StrongestForce)
                continue;

            body.ClearContactCache();
            return;
        }
    }

    private static float Force(ref ContactData contact)
    {
        var most = 0f;
        ReadOnlySpan<float> forces = [contact.Contact0.Impulse, contact.Contact1.Impulse, contact.Contact2.Impulse, contact.Contact3.Impulse];
        for (var i = 0; i < forces.Length; i++)
            if ((contact.UsageMask >> i & 1) != 0)
                most = MathF.Max(most, forces[i]);
        return most;
    }
}
