namespace Vantrel.Desktop.Rendering.Flat;

internal static class Samplings
{
    /// <summary>In pixels. For a smaller rectangle, switching to the exact shader costs more than it saves.</summary>
    private const float LeastExactArea = 20_000;
    private const float Tolerance = 0.02f;
    private const uint LargestClearColor = 0x00FFFFFF;

    /// <summary>Exact for one large, upright, untinted rectangle whose texels lie on whole pixels.</summary>
    public static Sampling For(ReadOnlySpan<FlatVertex> vertices, Vector2 textureSize)
    {
        if (vertices is not [var low, var right, var high, _, _, _] || right.Position != new Vector2(high.Position.X, low.Position.Y))
            return Sampling.Filtered;
        foreach (var vertex in vertices)
        {
            if (vertex.Tint != uint.MaxValue || vertex.Fill > LargestClearColor)
                return Sampling.Filtered;
        }
        var pixels = Vector2.Abs(high.Position - low.Position);
        var flip = Vector2.CopySign(Vector2.One, (high.Position - low.Position) * (high.Uv - low.Uv));
        var offGrid = low.Position - low.Uv * textureSize * flip;
        var isExact = pixels.X * pixels.Y >= LeastExactArea && Area.Unit.Contains(low.Uv) && Area.Unit.Contains(high.Uv)
            && IsTiny(Vector2.Abs(high.Uv - low.Uv) * textureSize - pixels) && IsTiny(offGrid - Vector2.Round(offGrid));
        return isExact ? Sampling.Exact : Sampling.Filtered;
    }

    private static bool IsTiny(Vector2 difference) => Vector2.LessThanAll(Vector2.Abs(difference), new(Tolerance));
}
