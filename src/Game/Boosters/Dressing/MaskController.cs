/*
 * Fades the mask in to MaskAlpha and out to zero, returning each fade as a tween for an
 * animation's sequence.
 */
namespace Vantrel.Game.Boosters.Dressing;

/// <summary>Dims the screen behind a booster.</summary>
public sealed class MaskController : Component
{
    public required Image Mask { get; set; }
    public float MaskAlpha { get; set; } = 0.8f;

    public Tween ShowMask(float duration) => Mask.FadeTo(MaskAlpha, duration);

    public Tween HideMask(float duration) => Mask.FadeTo(0, duration).Ease(Ease.InQuad);
}
