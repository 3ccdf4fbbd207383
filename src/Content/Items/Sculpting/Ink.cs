namespace Vantrel.Content.Items.Sculpting;

using Spot = (double X, double Y, double Z);

/// <summary>A colour with its gloss (0 cloth, 1 glaze), which may fade into a second colour between two places.</summary>
internal readonly record struct Ink(uint Rgb, float Gloss = 0.75f)
{
    private (uint Rgb, Vector3 From, Vector3 To)? Fading { get; init; }

    public Ink Matt => this with { Gloss = 0.35f };

    /// <summary>For large flat faces: glazed, they would turn white all over when they catch the light.</summary>
    public Ink Satin => this with { Gloss = 0.55f };

    public Ink Glazed => this with { Gloss = 1 };

    public static implicit operator Ink(uint rgb) => new(rgb);

    public Ink Fade(Ink into, Spot from, Spot to) => this with { Fading = (into.Rgb, from.ToVector(), to.ToVector()) };

    /// <summary>Fades from one height to another.</summary>
    public Ink Fade(Ink into, double from, double to) => Fade(into, (0, from, 0), (0, to, 0));

    /// <summary>Red, green, blue and gloss, each from 0 to 1.</summary>
    public Vector4 At(Vector3 point)
    {
        if (Fading is not var (into, from, to))
            return new(Channels(Rgb), Gloss);
        var share = Math.Clamp(Vector3.Dot(point - from, to - from) / (to - from).LengthSquared(), 0, 1);
        return new(Vector3.Lerp(Channels(Rgb), Channels(into), share * share * (3 - 2 * share)), Gloss);
    }

    private static Vector3 Channels(uint rgb) => new Vector3(rgb >> 16 & 255, rgb >> 8 & 255, rgb & 255) / 255;
}
