namespace Vantrel.Game.LevelScene;

/// <summary>Dims the screen around the nodes that it has lifted onto the highlight layer. Nothing in the game uses it.</summary>
public sealed class HighLightEffect : Component
{
    private const float Dimming = 0.5f;

    /// <summary>Optional: the main camera already draws the highlight layer. Set it only if a second camera is to draw it too.</summary>
    public Camera? HighLightCamera { get; set; }

    /// <summary>Lies under the lifted nodes.</summary>
    public required Image PreviousMask { get; set; }

    /// <summary>Lies over the lifted nodes.</summary>
    public required Image BlackMask { get; set; }

    public bool Enable
    {
        get;
        set
        {
            field = BlackMask.Enabled = PreviousMask.Enabled = value;
            HighLightCamera?.Enabled = value;
        }
    }

    public Tween ShowMask(float duration) => BlackMask.FadeTo(Dimming, duration);

    public Tween HideMask(float duration) => PreviousMask.FadeTo(0, duration);

    /// <summary>The lifted nodes brighten while the rest stays equally dim.</summary>
    public Tween ShowHighLight(float duration) => Tweens.Sequence()
        .Join(PreviousMask.FadeTo(Dimming, duration).Ease(Ease.Linear))
        .Join(BlackMask.FadeTo(0, duration).Ease(Ease.Linear));

    public void SetHighLight(Node node) => node.Layer = Layer.HighLight;

    public void ClearHighLight(Node node) => node.Layer = Layer.Default;
}
