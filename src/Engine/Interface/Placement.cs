namespace Vantrel.Engine.Interface;

/// <summary>
/// Where and how an element appears in this frame. <paramref name="ToScreen"/> leads from its own space to screen points.
/// </summary>
internal readonly record struct Placement(Element Element, Matrix3x2 ToScreen, Area Clip, float Alpha, bool TakesTaps)
{
    public bool Contains(Vector2 point) =>
        Clip.Contains(point)
        && Matrix3x2.Invert(ToScreen, out var toLocal)
        && Element.Rect.Local.Contains(Vector2.Transform(point, toLocal));
}
