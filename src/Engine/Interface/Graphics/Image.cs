using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Engine.Interface.Graphics;

/// <summary>A shining outline: the image's blurred shape, laid eight times around it.</summary>
public readonly record struct Glow(float Distance, Color Color);

/// <summary>Shows a sprite in its rectangle; without one, the plain colour.</summary>
public class Image : Graphic
{
    private const int GlowSamples = 8;
    private const float GlowBlur = 0.015f;

    private readonly SpriteView _view = new();
    private SpriteView? _glowView;
    private (Sprite? Source, SpriteFilter Filter, Sprite? Result) _filtered;
    private (Sprite? Source, Sprite? Result) _glowShape;

    public Sprite? Sprite { get; set; }

    /// <summary>Shown in the sprite's place while it is set.</summary>
    public Sprite? OverrideSprite { get; set; }

    /// <summary>Applies to whichever sprite is shown.</summary>
    public SpriteFilter Filter { get; set; }

    /// <summary>Fits a picture into the rectangle in place of stretching it.</summary>
    public bool KeepsAspect { get; set; }

    public FillMethod FillMethod { get; set; }

    public float FillAmount { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    /// <summary>What is shown at the fill amounts 0 and 1, for a shape that takes up only a part of the way.</summary>
    public (float Empty, float Full) FillRange { get; set; } = (0, 1);

    public Color FlashColor { get; set; } = Color.White;

    /// <summary>How far the flash colour replaces the sprite's own colours, from 0 to 1.</summary>
    public float FlashFactor { get; set; }

    public Glow Glow { get; set; }

    public Sprite? ShownSprite => OverrideSprite ?? Sprite;

    /// <summary>The share of the shown area that is painted.</summary>
    protected virtual float ShownFill => float.Lerp(FillRange.Empty, FillRange.Full, FillAmount);

    protected internal override void Paint(Brush brush, in Appearance appearance)
    {
        var fill = ShownFill;
        if (fill <= 0)
            return;

        var area = ShownArea();
        if (Glow.Distance > 0 && ShownSprite is { } shape)
            PaintGlow(brush, appearance, shape, area);

        var picture = ShownSprite is null
            ? SpriteQuad.Plain(area, appearance)
            : _view.Show(Filtered(ShownSprite), area, appearance, brush.Clip);
        picture?.Paint(brush, new Paint(null, Fill: FlashColor with { A = FlashFactor }), FillMethod, fill);
    }

    protected virtual Area ShownArea()
    {
        var area = Rect.Local;
        if (!KeepsAspect || ShownSprite?.Size is not { X: > 0, Y: > 0 } size)
            return area;
        return Area.Around(area.Center, size * Math.Min(area.Width / size.X, area.Height / size.Y));
    }

    private Sprite Filtered(Sprite source)
    {
        if (!ReferenceEquals(_filtered.Source, source) || _filtered.Filter != Filter)
            _filtered = (source, Filter, source.With(Filter));
        return _filtered.Result!;
    }

    private void PaintGlow(Brush brush, in Appearance appearance, Sprite source, Area area)
    {
        if (!ReferenceEquals(_glowShape.Source, source))
            _glowShape = (source, source.With(SpriteFilter.Silhouette).Blurred(GlowBlur, GlowBlur));

        var tinted = appearance with { Tint = Glow.Color with { A = Glow.Color.A * appearance.Tint.A } };
        if ((_glowView ??= new()).Show(_glowShape.Result!, area, tinted, brush.Clip) is not { } shape)
            return;

        for (var i = 0; i < GlowSamples; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / GlowSamples);
            (shape with { Covered = shape.Covered.Moved(Glow.Distance * new Vector2(cos, sin)) }).Paint(brush, default);
        }
    }
}
