/*
 * Keeps a local position, rotation and scale, and derives the world pose from them and the chain
 * reached through Above. Each setter goes through SetLocal, which stores the values and calls
 * Moved. The world matrix and rotation are computed on demand by FindWorld and then cached. Only
 * ForgetWorld clears that cache, so a subclass must call it when this transform or one above it
 * changes.
 */
namespace Vantrel.Engine.SceneGraph;

/// <summary>The place of a <see cref="Node"/>: x right, y up from the floor, z up the screen.</summary>
public abstract class Transform
{
    private Vector3 _localPosition;
    private Quaternion _localRotation = Quaternion.Identity;
    /// <summary>
    /// Null once the rotation has changed by other means; the next read of LocalAngles then derives
    /// it afresh.
    /// </summary>
    private Vector3? _localAngles = Vector3.Zero;
    private Vector3 _localScale = Vector3.One;
    private Matrix4x4 _world;
    private Quaternion _worldRotation;
    private bool _isWorldKnown;

    public Vector3 LocalPosition
    {
        get => _localPosition;
        set => SetLocal(value, _localRotation, _localScale);
    }

    public Quaternion LocalRotation
    {
        get => _localRotation;
        set => SetLocal(_localPosition, value, _localScale);
    }

    /// <summary>In degrees. Angles that were set read back as they were set.</summary>
    public Vector3 LocalAngles
    {
        get => _localAngles ??= Maths.Angles.FromRotation(_localRotation);
        set
        {
            // Must come before the angles are stored, because SetLocal clears them when the
            // rotation changes.
            LocalRotation = Maths.Angles.ToRotation(value);
            _localAngles = IsWritable ? value : _localAngles;
        }
    }

    public Vector3 LocalScale
    {
        get => _localScale;
        set => SetLocal(_localPosition, _localRotation, value);
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = Above?.ToLocal(value) ?? value;
    }

    public Quaternion Rotation
    {
        get
        {
            FindWorld();
            return _worldRotation;
        }
        set => LocalRotation = ToLocal(value);
    }

    public Vector3 WorldAngles
    {
        get => Maths.Angles.FromRotation(Rotation);
        set => Rotation = Maths.Angles.ToRotation(value);
    }

    /// <summary>
    /// Multiplied axis by axis, whatever the rotations: (2, 1, 1) above and (3, 1, 1) here give (6,
    /// 1, 1).
    /// </summary>
    public Vector3 WorldScale => Above is null ? _localScale : Above.WorldScale * _localScale;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Matrix4x4 WorldMatrix
    {
        get
        {
            FindWorld();
            return _world;
        }
    }

    private protected abstract Transform? Above { get; }

    private protected abstract bool IsWritable { get; }

    /// <summary>
    /// Sets both in one SetLocal call, so Moved runs once at most.
    /// </summary>
    public void SetPose(Vector3 position, Quaternion rotation) =>
        SetLocal(Above?.ToLocal(position) ?? position, ToLocal(rotation), _localScale);

    public void SetLocal(Vector3 position, Quaternion rotation, Vector3 scale)
    {
        if (!IsWritable || (position == _localPosition && rotation == _localRotation && scale == _localScale))
            return;
        // Moving or scaling alone keeps the angles as they were set.
        if (rotation != _localRotation)
            _localAngles = null;
        _localPosition = position;
        _localRotation = rotation;
        _localScale = scale;
        Moved();
    }

    public Vector3 ToWorld(Vector3 localPoint) => Vector3.Transform(localPoint, WorldMatrix);

    /// <summary>Undoes one ancestor at a time, because the world matrix cannot be inverted where a scale is 0 on one axis.</summary>
    public Vector3 ToLocal(Vector3 worldPoint)
    {
        // The recursion starts at the topmost ancestor. With one at x = 10 and scale 2, unrotated,
        // world x = 14 becomes (14 - 10) / 2 = 2 in its space.
        var inParent = Above?.ToLocal(worldPoint) ?? worldPoint;
        return Numbers.Divide(Vector3.Transform(inParent - _localPosition, Quaternion.Conjugate(_localRotation)), _localScale);
    }

    /// <summary>
    /// World rotation is parent * local, so the parent's conjugate has to stand on the left to
    /// cancel it.
    /// </summary>
    private Quaternion ToLocal(Quaternion rotation) => Above is null ? rotation : Quaternion.Conjugate(Above.Rotation) * rotation;

    private protected abstract void Moved();

    private protected void ForgetWorld() => _isWorldKnown = false;

    private void FindWorld()
    {
        if (_isWorldKnown)
            return;
        // Vectors are rows here, so the left factor acts first: scale, rotation, translation, then
        // the parent's matrix.
        _world = Matrix4x4.CreateScale(_localScale) * Matrix4x4.CreateFromQuaternion(_localRotation);
        _world.Translation = _localPosition;
        _worldRotation = _localRotation;
        if (Above is { } parent)
        {
            _world *= parent.WorldMatrix;
            _worldRotation = parent.Rotation * _localRotation;
        }

        _isWorldKnown = true;
    }
}
