namespace Vantrel.Content.Kit.Parts;

/// <summary>
/// Slides the knob of a switch to the side of its state.
/// A state that is set before the first frame shows without a slide.
/// </summary>
internal sealed class ToggleKnob(Toggle toggle, Rect knob) : Component
{
    private const float Reach = 40;
    private const float UnitsPerSecond = 700;

    protected override void OnStart() => Slide(2 * Reach);

    protected override void OnAfterUpdate() => Slide(UnitsPerSecond * Clock.RealDelta);

    private void Slide(float most)
    {
        var place = knob.AnchoredPosition;
        knob.AnchoredPosition = place with { X = Math.Clamp(toggle.IsOn ? Reach : -Reach, place.X - most, place.X + most) };
    }
}
