namespace Vantrel.Game.Boosters.Dressing;

/// <summary>Dims the screen, and then lets the items on the highlight layer come out of the dark.</summary>
public sealed class HighLightController : Component
{
    /// <summary>Lies under the highlighted items.</summary>
    public required Image PreviousMask { get; set; }

    /// <summary>Lies over the highlighted items.</summary>
    public required Image Mask { get; set; }

    public float MaskAlpha { get; set; } = 0.5f;

    public Tween ShowMask(float duration) => Mask.FadeTo(MaskAlpha, duration);

    /// <summary>Fades the upper mask out while the lower one darkens to match, so that only the highlighted items brighten.</summary>
    public Tween ShowHighLight(float duration) =>
        Mask.FadeTo(0, duration).Ease(Ease.Linear).WhenUpdated(() => PreviousMask.Alpha = 1 - (1 - MaskAlpha) / (1 - Mask.Alpha));

    public Tween HideMask(float duration) => PreviousMask.FadeTo(0, duration).Ease(Ease.InQuad);

    public void SetHighLight(Node target) => target.Layer = Layer.HighLight;

    public void ClearHighLight(Node target) => target.Layer = Layer.Default;
}
