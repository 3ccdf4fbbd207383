namespace Vantrel.Game.Core.Widgets;

/// <summary>A short notice on a screen: it fades in, stays and fades out.</summary>
public sealed class Toast(Group toastCanvasGroup) : IResettable
{
    private const float FadeIn = 0.3f;
    private const float Hold = 1.5f;
    private const float FadeOut = 0.5f;

    private Tween? _toastTween;

    public Group ToastCanvasGroup { get; } = toastCanvasGroup;

    public bool IgnoreTimeScale { get; init; } = true;

    public void Start() => ToastCanvasGroup.Alpha = 0;

    /// <summary>A toast that is showing starts over from its present alpha.</summary>
    public Tween ShowToast()
    {
        _toastTween?.Kill();
        return _toastTween = Tweens.Sequence()
            .Append(ToastCanvasGroup.FadeTo(1, FadeIn)).AppendInterval(Hold).Append(ToastCanvasGroup.FadeTo(0, FadeOut))
            .Unscaled(IgnoreTimeScale);
    }

    public void Reset()
    {
        _toastTween?.Kill();
        ToastCanvasGroup.Alpha = 0;
    }

    public void OnDestroy() => _toastTween?.Kill();
}
