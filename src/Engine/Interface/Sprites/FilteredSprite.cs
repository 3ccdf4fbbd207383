using SkiaSharp;

namespace Vantrel.Engine.Interface.Sprites;

[Flags]
public enum SpriteFilter
{
    None = 0,

    /// <summary>Without colour, for what is locked or not reached.</summary>
    Greyed = 1,

    /// <summary>Standing on a soft shadow.</summary>
    Shadowed = 2,

    /// <summary>The bare shape in white, to be tinted.</summary>
    Silhouette = 4,
}

/// <summary>Another form of a sprite.</summary>
public sealed record FilteredSprite(Sprite Source, SpriteFilter Filter) : Sprite
{
    private const float ShadowDrop = 0.05f;
    private const float ShadowBlur = 0.025f;

    private static readonly SKColor _shadowColor = new(0x2B, 0x1C, 0x5A, 89);

    // This colour matrix keeps only the brightness, then lightens it and tints it blue, to match the grey of locked buttons.
    private static readonly float[] _greying =
    [
        0.22f, 0.43f, 0.08f, 0, 0.16f,
        0.22f, 0.43f, 0.08f, 0, 0.17f,
        0.20f, 0.40f, 0.07f, 0, 0.30f,
        0, 0, 0, 1, 0,
    ];

    public override Vector2 Size => Source.Size;

    public override Edges Overhang(Vector2 size)
    {
        var blur = 3 * ShadowBlur * size.Y;
        return Source.Overhang(size) + (Has(SpriteFilter.Shadowed) ? new Edges(blur, blur, blur, blur + ShadowDrop * size.Y) : default);
    }

    public override float EndWidth(Vector2 size) => Source.EndWidth(size);

    public override void Paint(SKCanvas canvas, Vector2 size)
    {
        using var recolouring = Recolouring();
        using var shadow = Has(SpriteFilter.Shadowed)
            ? SKImageFilter.CreateDropShadow(0, ShadowDrop * size.Y, ShadowBlur * size.Y, ShadowBlur * size.Y, _shadowColor)
            : null;
        using var layer = new SKPaint { ColorFilter = recolouring, ImageFilter = shadow };
        var saved = canvas.SaveLayer(layer);
        Source.Paint(canvas, size);
        canvas.RestoreToCount(saved);
    }

    private bool Has(SpriteFilter filter) => (Filter & filter) != 0;

    private SKColorFilter? Recolouring() =>
        Has(SpriteFilter.Silhouette) ? SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn)
        : Has(SpriteFilter.Greyed) ? SKColorFilter.CreateColorMatrix(_greying)
        : null;
}
