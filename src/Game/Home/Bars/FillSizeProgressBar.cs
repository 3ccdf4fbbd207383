/*
 * Writes progress as a share of MaxWidth and reads it back from the image's width, so MaxWidth
 * must not be zero.
 */
namespace Vantrel.Game.Home.Bars;

/// <summary>Shows its value as an image's width.</summary>
public sealed class FillSizeProgressBar : ProgressBar
{
    public required Image ProgressFill { get; init; }

    public required float MaxWidth { get; init; }

    public float GetFillPercentage() => ProgressFill.Rect.Size.X / MaxWidth;

    /// <summary>
    /// With a MaxWidth of 200, a value of 1.2 is clamped and gives 200.
    /// </summary>
    protected override void OnProgressUpdate(float value) => ProgressFill.Rect.SetWidth(MaxWidth * Numbers.Clamp01(value));

    protected override float OnGetProgress() => GetFillPercentage();
}
