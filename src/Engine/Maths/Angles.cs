namespace Vantrel.Engine.Maths;

/// <summary>Rotations as degrees that turn about z first, then x, then y.</summary>
public static class Angles
{
    public static Quaternion ToRotation(Vector3 degrees) => ToRotation(degrees.X, degrees.Y, degrees.Z);

    public static Quaternion ToRotation(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(float.DegreesToRadians(y), float.DegreesToRadians(x), float.DegreesToRadians(z));

    /// <summary>Each angle from 0 up to 360.</summary>
    public static Vector3 FromRotation(Quaternion rotation)
    {
        var matrix = Matrix4x4.CreateFromQuaternion(rotation);
        var level = MathF.Sqrt(matrix.M31 * matrix.M31 + matrix.M33 * matrix.M33);
        var x = MathF.Atan2(-matrix.M32, level);
        // Looking straight up or down, y and z turn about the same axis, so the whole turn is given to y and z is 0.
        var upright = level < 1e-4f;
        var y = upright ? MathF.Atan2(-matrix.M13, matrix.M11) : MathF.Atan2(matrix.M31, matrix.M33);
        var z = upright ? 0 : MathF.Atan2(matrix.M12, matrix.M22);
        return new Vector3(Wrapped(x), Wrapped(y), Wrapped(z));
    }

    private static float Wrapped(float radians) => (float.RadiansToDegrees(radians) + 360) % 360;

    /// <summary>The rotation that points +z along the direction, with world up as up.</summary>
    public static Quaternion Look(Vector3 direction)
    {
        var level = MathF.Sqrt(direction.X * direction.X + direction.Z * direction.Z);
        return Quaternion.CreateFromYawPitchRoll(MathF.Atan2(direction.X, direction.Z), MathF.Atan2(-direction.Y, level), 0);
    }
}
