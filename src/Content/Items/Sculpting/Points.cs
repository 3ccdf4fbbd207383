namespace Vantrel.Content.Items.Sculpting;

/// <summary>Small calculations on the points of a recipe.</summary>
internal static class Points
{
    public static Vector2 ToVector(this (double X, double Y) point) => new((float)point.X, (float)point.Y);

    public static Vector3 ToVector(this (double X, double Y, double Z) spot) => new((float)spot.X, (float)spot.Y, (float)spot.Z);

    /// <summary>The distance from the upright axis.</summary>
    public static float FromAxis(this Vector3 point) => MathF.Sqrt(point.X * point.X + point.Z * point.Z);

    /// <summary>The angle about the upright axis, in whole turns from the front.</summary>
    public static float Turns(this Vector3 point) => MathF.Atan2(point.X, point.Z) / MathF.Tau;

    /// <summary>Swings between 1 and -1 so many times on the way round the upright axis, with a crest at the front.</summary>
    public static float Wave(this Vector3 point, int crests) => MathF.Cos(MathF.Atan2(point.X, point.Z) * crests);

    /// <summary>Like <see cref="Wave"/>, with straight flanks.</summary>
    public static float Jag(this Vector3 point, int crests) => 1 - 4 * FromWhole(point.Turns() * crests);

    /// <summary>The distance to the nearest whole number, from 0 to a half.</summary>
    public static float FromWhole(double value) => (float)Math.Abs(value - Math.Round(value));

    /// <summary>Turns by degrees: first about x, then y, then z.</summary>
    public static Matrix4x4 Rotation(double x, double y, double z) =>
        Matrix4x4.CreateRotationX(float.DegreesToRadians((float)x))
        * Matrix4x4.CreateRotationY(float.DegreesToRadians((float)y))
        * Matrix4x4.CreateRotationZ(float.DegreesToRadians((float)z));
}
