using Jitter2.Dynamics;

namespace Vantrel.Engine.Simulation;

/// <summary>
/// Lets one body sleep while its neighbours move. Jitter2 only puts whole piles to sleep, so taking one item would wake
/// all the others. Here a body that has lain still is made static, until it is hit or what it lies on moves away.
/// </summary>
internal sealed class Sleep(RigidBody native)
{
    private const int StillSteps = 12;

    /// <summary>A body lies still while it stays this near one pose, in units and in radians.</summary>
    private const float StillDistance = 0.04f;
    private const float StillAngle = 0.1f;
    private const float WakingSpeed = 2;

    /// <summary>Half of what one step of falling brings. A body still has contacts in the step in which it loses its hold.</summary>
    private const float FallingSpeed = -0.5f * Physics.Gravity * Clock.FixedStep;

    /// <summary>
    /// A contact may be holding a body up if the upward part of its normal is above this.
    /// The limit is below 0 because friction also holds a body against a steep side.
    /// </summary>
    private const float LeastLift = -0.2f;

    /// <summary>
    /// After each step Jitter2 settles who falls asleep in the next one, and sticks to it even if the body is woken in
    /// between. So a body is woken before the first step and again before the second. Later it may fall asleep: a squeezed
    /// one must, or it would creep on for as long as it is squeezed.
    /// </summary>
    private const int WakingSteps = 2;

    private readonly List<Sleep> _carried = [];
    private (Vector3 Position, Quaternion Rotation) _anchor;
    private int _stillSteps;
    private int _wakingSteps;

    public bool IsAsleep { get; private set; }

    public static Sleep Of(RigidBody body) => (Sleep)body.Tag!;

    /// <summary>To be called before each step in which the body is simulated.</summary>
    public void FinishWaking()
    {
        if (_wakingSteps == 0)
            return;

        _wakingSteps--;
        native.SetActivationState(true);
    }

    /// <summary>To be called after each step in which the body was simulated.</summary>
    public void Watch(float speedBefore)
    {
        if (speedBefore > WakingSpeed)
            WakeTouched();
        if (HasLeftAnchor())
            Stir();
        else if (++_stillSteps >= StillSteps)
            FallAsleep();
    }

    private bool HasLeftAnchor() =>
        Vector3.Distance(_anchor.Position, native.Position) > StillDistance
        || MathF.Abs(Quaternion.Dot(_anchor.Rotation, native.Orientation)) < 1 - StillAngle * StillAngle / 8;

    /// <summary>The body has moved or changed: whatever lay on it must find its place anew.</summary>
    public void Stir()
    {
        _anchor = (native.Position, native.Orientation);
        _stillSteps = 0;
        IsAsleep = false;
        foreach (var carried in _carried)
            carried.Wake();
        _carried.Clear();
    }

    public void Wake()
    {
        if (!IsAsleep || !native.IsValid)
            return;

        _stillSteps = 0;
        IsAsleep = false;
        native.MotionType = MotionType.Dynamic;
        Rouse();
    }

    /// <summary>Keeps Jitter2 from putting the body to sleep at once.</summary>
    public void Rouse() => _wakingSteps = WakingSteps;

    private void WakeTouched()
    {
        foreach (var contact in native.Contacts)
            Other(contact).Wake();
    }

    private void FallAsleep()
    {
        if (native.AffectedByGravity && (native.Contacts.Count == 0 || native.Velocity.Y < FallingSpeed))
            return;

        foreach (var contact in native.Contacts)
        {
            if (MayHold(contact) && !Other(contact)._carried.Contains(this))
                Other(contact)._carried.Add(this);
        }

        IsAsleep = true;
        native.MotionType = MotionType.Static;
    }

    private bool MayHold(Arbiter contact)
    {
        ref var data = ref contact.Handle.Data;
        float up = contact.Body2 == native ? 1 : -1;
        ReadOnlySpan<float> lifts = [data.Contact0.Normal.Y, data.Contact1.Normal.Y, data.Contact2.Normal.Y, data.Contact3.Normal.Y];
        for (var i = 0; i < lifts.Length; i++)
            if ((data.UsageMask >> i & 1) != 0 && lifts[i] * up > LeastLift)
                return true;
        return false;
    }

    private Sleep Other(Arbiter contact) => Of(contact.Body1 == native ? contact.Body2 : contact.Body1);
}
