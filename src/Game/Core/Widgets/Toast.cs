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

public interface IToast
{
    IToast SetLayout(Vector2 layout);

    IToast SetDuration(float duration);

    void Show();
}

/// <summary>
/// A notice made from a template of its own, which shows when it is activated and then releases itself. Nothing in the game uses it.
/// </summary>
public sealed class OGUIToast : Component, IToast
{
    /// <summary>
    /// Raised when the toast shows. The toast's template listens to it to start the delay after which the toast is released.
    /// </summary>
    public GameEvent Shown { get; } = new();

    protected override void OnEnable() => Shown.Invoke();

    public IToast SetLayout(Vector2 layout) => throw new NotImplementedException("A toast stands where its template puts it.");

    public IToast SetDuration(float duration)
    {
        Node.Get<AutoRelease>()?.ReleaseDelay = duration;
        return this;
    }

    public void Show() => Node.SetActive(true);
}

/// <summary>Releases its node after a delay of scaled time. Nothing in the game uses it.</summary>
public sealed class AutoRelease : Component
{
    public float ReleaseDelay { get; set; }

    public void StartAutoRelease() => this.After(ReleaseDelay, Release);

    public void Release() => Assets.Release(Node);
}
