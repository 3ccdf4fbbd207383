namespace Vantrel.Engine.Simulation;

/// <summary>
/// Lets a node fall and be pushed about. Writing the node's pose teleports the body; the colliders on the node are its shape.
/// </summary>
public sealed class Body : Component, IDrawnPose
{
    /// <summary>All bodies weigh the same, so that one force gives every item the same hop.</summary>
    public const float Mass = 1;

    private Solid? _solid;
    private Vector3 _velocity;
    private Vector3 _angularVelocity;
    private Vector3 _force;

    /// <summary>A kinematic body moves only through its node, and pushes others aside.</summary>
    public bool Kinematic { get; set => Change(ref field, value); }

    /// <summary>Holds position and rotation.</summary>
    public bool Frozen { get; set => Change(ref field, value); }

    public bool Gravity { get; set => Change(ref field, value); } = true;

    /// <summary>Without collisions a body has no contacts, and no ray or overlap test finds it.</summary>
    public bool Collisions { get; set => Change(ref field, value); } = true;

    /// <summary>The share of its speed that the body loses in a second.</summary>
    public float Drag { get; set; }

    public Vector3 Velocity
    {
        get => _velocity;
        set => Change(ref _velocity, value);
    }

    /// <summary>In radians a second.</summary>
    public Vector3 AngularVelocity
    {
        get => _angularVelocity;
        set
        {
            // Only a sleeping body must be woken for this; one that is awake reads its spin at the next step anyway.
            if (IsSleeping)
                Change(ref _angularVelocity, value);
            else
                _angularVelocity = value;
        }
    }

    public bool IsSleeping => _solid?.IsAwake != true;

    internal bool IsDynamic => IsActiveAndEnabled && !Kinematic && !Frozen;

    protected override void OnAttach() => _solid = Node.GetOrAdd<Solid>();

    protected override void OnEnable() => _solid?.Invalidate();

    /// <summary>Forces add up and act in the next fixed step only. A body that is switched off feels none.</summary>
    public void AddForce(Vector3 force)
    {
        if (IsActiveAndEnabled)
            Change(ref _force, _force + force);
    }

    public bool TryGetDrawnPose(out Vector3 position, out Quaternion rotation)
    {
        position = default;
        rotation = default;
        return _solid is not null && _solid.TryInterpolate(out position, out rotation);
    }

    /// <summary>Applies the collected force and the drag of one fixed step.</summary>
    internal void Accelerate()
    {
        if (IsDynamic)
            _velocity = (_velocity + _force * (Clock.FixedStep / Mass)) * Numbers.Clamp01(1 - Drag * Clock.FixedStep);
        else
            _velocity = _angularVelocity = default;
        _force = default;
    }

    internal void ReportMotion(Vector3 velocity, Vector3 angularVelocity)
    {
        _velocity = velocity;
        _angularVelocity = angularVelocity;
    }

    private void Change<T>(ref T setting, T value) where T : IEquatable<T>
    {
        if (setting.Equals(value))
            return;

        setting = value;
        _solid?.Invalidate();
    }

    protected override void OnDisable()
    {
        _velocity = _angularVelocity = _force = default;
        _solid?.Invalidate();
    }
}
