namespace Vantrel.Engine.Effects;

/// <summary>
/// The picture of a particle, pointing to the right. It comes in several sizes, each half the one before, on a texture that is made
/// when first drawn. Choosing a size once for each particle is much cheaper than mipmaps, which the driver chooses for each pixel.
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
