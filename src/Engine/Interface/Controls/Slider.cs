namespace Vantrel.Engine.Interface.Controls;

/// <summary>Chooses a number by where the pointer is along its width.</summary>
public sealed class Slider : ValueControl<float>, IDragHandler
{
    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public bool WholeNumbers { get; set; }

    /// <summary>Stretched from the left end of its parent to the value.</summary>
    public Rect? Fill { get; set; }

    /// <summary>Moved along its parent to the value.</summary>
    public Rect? Handle { get; set; }

    /// <summary>The value from 0 to 1.</summary>
    public float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    protected override float Limit(float value) => Math.Max(Min, Math.Min(Max, WholeNumbers ? MathF.Round(value) : value));

    protected override void ShowValue()
    {
        Fill?.AnchorMax = Fill.AnchorMax with { X = Share };
        Handle?.AnchorAt(Handle.AnchorMin with { X = Share });
    }

    protected override void OnEnable() => SetSilently(Value);

    protected override void OnPress(PointerEvent pointer) => Follow(pointer);

    void IDragHandler.OnBeginDrag(PointerEvent pointer) => Follow(pointer);

    void IDragHandler.OnDrag(PointerEvent pointer) => Follow(pointer);

    void IDragHandler.OnEndDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        if (IsUsable && Rect.Size.X > 0)
            Value = Min + (Max - Min) * (Canvases.ToLocal(Node, pointer.Position).X - Rect.Local.Min.X) / Rect.Size.X;
    }
}
