namespace Vantrel.Game.Core.Widgets;

/// <summary>A bar whose fill, anchored on its left, is as wide as the value says.</summary>
public sealed class ProgressBar(Rect root, Image fill, float maxWidth) : IResettable, IDisposable
{
    private Tween? _fillTween;

    public Rect Root { get; } = root;

    public Image Fill { get; } = fill;

    public float MaxWidth { get; set; } = maxWidth;

    /// <summary>Drawn clamped to 0..1, but kept as it was set.</summary>
    public float Progress
    {
        get;
        set
        {
            field = value;
            Fill.Rect.SetWidth(MaxWidth * Numbers.Clamp01(value));
        }
    }

    public Tween DoFill(float startValue, float endValue, float duration) =>
        _fillTween = Tweens.To(startValue, endValue, duration, value => Progress = value).For(Fill);

    public void Reset() { }

    /// <summary>A running fill jumps to its end.</summary>
    public void Dispose() => _fillTween?.Kill(complete: true);
}
