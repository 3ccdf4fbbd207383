/*
 * Sums the lengths and gaps of the children, fits its own rectangle to that if asked, then places
 * them one after another from the corner of the whole block.
 */
namespace Vantrel.Engine.Interface.Geometry;

/// <summary>Puts the children below each other, or in a row from left to right. They keep their sizes.</summary>
public sealed class StackLayout : Layout
{
    public bool Horizontal { get; set; }

    public float Spacing { get; set; }

    protected override void Arrange(List<Rect> items)
    {
        // Heights of 40 and 60 with a spacing of 10 give 110; Max keeps an empty stack at 0.
        var length = Math.Max(0, items.Count - 1) * Spacing;
        foreach (var item in items)
            length += Horizontal ? item.Size.X : item.Size.Y;

        if (Horizontal)
            ArrangeRow(items, length);
        else
            ArrangeColumn(items, length);
    }

    private void ArrangeRow(List<Rect> items, float width)
    {
        // Must come before CornerOf, which reads the rectangle's current size.
        if (FitsContent)
            Rect.SetWidth(width + Padding.Total.X);

        var x = CornerOf(new Vector2(width, 0)).X;
        foreach (var item in items)
        {
            Put(item, CornerOf(item.Size) with { X = x });
            x += item.Size.X + Spacing;
        }
    }

    private void ArrangeColumn(List<Rect> items, float height)
    {
        if (FitsContent)
            Rect.SetHeight(height + Padding.Total.Y);

        var y = CornerOf(new Vector2(0, height)).Y;
        foreach (var item in items)
        {
            // Each child is aligned across the stack by its own width; only y comes from the
            // running position.
            Put(item, CornerOf(item.Size) with { Y = y });
            y -= item.Size.Y + Spacing;
        }
    }
}
