namespace Vantrel.Content.Kit.Parts;

/// <summary>The fill of a bar. As soon as there is any, it shows a whole round bead and not a squeezed one.</summary>
internal sealed class BarFillImage : Image
{
    /// <summary>A fill amount shortens the bead, where a plain image would be cut off.</summary>
    protected override float ShownFill => MathF.Ceiling(FillAmount);

    protected override Area ShownArea()
    {
        var area = Rect.Local;
        return area.IsEmpty ? area : area with { Max = area.Max with { X = area.Min.X + Math.Max(area.Width * FillAmount, area.Height) } };
    }
}
