namespace Vantrel.Engine.Maths;

/// <summary>Arithmetic that never answers with NaN.</summary>
public static class Numbers
{
    private const float Tiny = 1e-5f;

    public static float Clamp01(float value) => value > 0 ? MathF.Min(value, 1) : 0;

    /// <summary>The share is clamped, so the result never lies beyond the two ends.</summary>
    public static float Lerp(float from, float to, float share) => from + (to - from) * Clamp01(share);

    public static float InverseLerp(float from, float to, float value) => from == to ? 0 : Clamp01((value - from) / (to - from));

    /// <summary>To the nearest whole number, halves to even.</summary>
    public static int Round(float value) => (int)MathF.Round(value);

    public static Vector3 Normalized(this Vector3 vector) => vector.Length() > Tiny ? Vector3.Normalize(vector) : Vector3.Zero;

    /// <summary>Divides axis by axis; an axis that is scaled flat gives 0.</summary>
    public static Vector3 Divide(Vector3 value, Vector3 by) =>
        new(by.X == 0 ? 0 : value.X / by.X, by.Y == 0 ? 0 : value.Y / by.Y, by.Z == 0 ? 0 : value.Z / by.Z);
}
