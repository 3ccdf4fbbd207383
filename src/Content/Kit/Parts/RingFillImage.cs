namespace Vantrel.Content.Kit.Parts;

/// <summary>The fill of a ring, with a round cap on each end of its arc.</summary>
internal sealed class RingFillImage : Image
{
    private const int CapCorners = 16;

    public RingFillImage(RingShape shape) => (Sprite, FillMethod, FillAmount) = (shape, FillMethod.Radial, 0);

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
        var radius = ring.Width / 2;
        for (var i = 0f; i < CapCorners; i++)
        {
            var (from, to) = (center + Painting.Towards(i / CapCorners, radius), center + Painting.Towards((i + 1) / CapCorners, radius));
            brush.Triangle(default, cap.Corner(center, default), cap.Corner(from, default), cap.Corner(to, default));
        }
    }
}
