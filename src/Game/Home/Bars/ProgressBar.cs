namespace Vantrel.Game.Home.Bars;

/// <summary>A bar or ring of the home screen that one value drives.</summary>
public abstract class ProgressBar : Component
{
    /// <summary>From 0 to 1.</summary>
    public float Progress
    {
        get => OnGetProgress();
        set => OnProgressUpdate(value);
    }

    protected abstract void OnProgressUpdate(float value);

    protected abstract float OnGetProgress();
}

/// <summary>Shows its value as an image's fill amount, within a range.</summary>
public sealed class FillRangeProgressBar : ProgressBar
{
    public required Image ProgressImage { get; init; }

    public Vector2 FillRange { get; init; } = new(0, 1);

    public float RemapProgress(float value) => Numbers.Lerp(FillRange.X, FillRange.Y, value);

    protected override void OnProgressUpdate(float value) => ProgressImage.FillAmount = RemapProgress(value);

    protected override float OnGetProgress() => Numbers.InverseLerp(FillRange.X, FillRange.Y, ProgressImage.FillAmount);
}

/// <summary>Shows its value as an image's width. Nothing in the game uses it.</summary>
public sealed class FillSizeProgressBar : ProgressBar
{
    public required Image ProgressFill { get; init; }

    public required float MaxWidth { get; init; }

    public float GetFillPercentage() => ProgressFill.Rect.Size.X / MaxWidth;

    protected override void OnProgressUpdate(float value) => ProgressFill.Rect.SetWidth(MaxWidth * Numbers.Clamp01(value));

    protected override float OnGetProgress() => GetFillPercentage();
}
