namespace Vantrel.Engine.Effects;

/// <summary>
/// The picture of a particle: parts of a texture that is made only when first drawn, each half as large as the one before.
/// It points to the right. Choosing the size once for a particle is much cheaper than a driver's choice for each pixel.
/// </summary>
public sealed record ParticleShape(Lazy<Texture> Sheet, params Area[] Sizes)
{
    /// <summary>The part that fits a particle of about this many square pixels.</summary>
    public Area UvFor(float pixels)
    {
        var texels = Sizes[0].Size * Sheet.Value.Size;
        var halvings = MathF.Round(MathF.Log2(texels.X * texels.Y / Math.Max(1, pixels)) / 2);
        return Sizes[(int)Math.Clamp(halvings, 0, Sizes.Length - 1)];
    }
}
