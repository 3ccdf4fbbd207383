using Vantrel.Engine.Interface.Sprites.Rasters;

namespace Vantrel.Content.Kit.Parts;

/// <summary>The fill of a ring, with a round cap on each end of its arc.</summary>
internal sealed class RingFillImage : Image
{
    private const int DiscPixels = 14;

    private static readonly Texture _disc = MakeDisc();

    public RingFillImage(RingShape shape)
    {
        Sprite = shape;
        FillMethod = FillMethod.Radial;
        FillAmount = 0;
    }

    protected override void Paint(Brush brush, in Appearance appearance)
    {
        base.Paint(brush, appearance);
        var turns = float.Lerp(FillRange.Empty, FillRange.Full, FillAmount);
        if (turns is <= 0 or >= 1 || ShownSprite is not RingShape ring)
            return;

        PaintCap(brush, appearance, ring, 0);
        PaintCap(brush, appearance, ring, turns);
    }

    private void PaintCap(Brush brush, in Appearance appearance, RingShape ring, float turns)
    {
        // Painters count y downwards, and an element's own space counts it upwards.
        var direction = Painting.Towards(turns, 1);
        var center = Rect.Local.Center + direction * new Vector2(1, -1) * Rect.Size / 2;
        var cap = appearance with { Tint = appearance.Tint * Color.Lerp(ring.Top, ring.Bottom, (direction.Y + 1) / 2) };
        cap.Rectangle(brush, new Paint(_disc), Area.Around(center, new Vector2(ring.Width * DiscPixels / (DiscPixels - 2))), Area.Unit);
    }

    /// <summary>A white disc with a soft rim and one clear pixel around it.</summary>
    private static Texture MakeDisc()
    {
        var disc = new Texture(DiscPixels, DiscPixels);
        for (var i = 0; i < disc.Pixels.Length; i++)
        {
            var (y, x) = Math.DivRem(i / Texture.BytesPerPixel, DiscPixels);
            var distance = Vector2.Distance(new Vector2(x, y), new Vector2((DiscPixels - 1) / 2f));
            disc.Pixels[i] = (byte)(byte.MaxValue * Numbers.Clamp01((DiscPixels - 1) / 2f - distance));
        }
        return disc;
    }
}
