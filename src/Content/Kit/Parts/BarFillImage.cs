namespace Vantrel.Content.Kit.Parts;

/// <summary>The fill of a bar. It is never narrower than it is high, so the smallest amount shows as a round bead.</summary>
internal sealed class BarFillImage : Image
{
    /// <summary>
    /// The image is drawn whole or not at all, never cut off: <see cref="ShownArea"/> shortens it, which keeps its end round.
    /// </summary>
    protected override float ShownFill => MathF.Ceiling(FillAmount);

    protected override Area ShownArea()
    {
        var area = Rect.Local;
        return area.IsEmpty ? area : area with { Max = area.Max with { X = area.Min.X + Math.Max(area.Width * FillAmount, area.Height) } };
    }
}
