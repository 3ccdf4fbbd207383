/*
 * Maps progress linearly into FillRange when writing the image, and inverts that mapping when
 * reading it back.
 */
namespace Vantrel.Game.Home.Bars;

/// <summary>Shows its value as an image's fill amount, within a range.</summary>
public sealed class FillRangeProgressBar : ProgressBar
{
    public required Image ProgressImage { get; init; }

    public Vector2 FillRange { get; init; } = new(0, 1);

    /// <summary>
    /// With a range of 0.2 to 0.8, a value of 0.25 gives a fill of 0.35.
    /// </summary>
    public float RemapProgress(float value) => Numbers.Lerp(FillRange.X, FillRange.Y, value);

    protected override void OnProgressUpdate(float value) => ProgressImage.FillAmount = RemapProgress(value);

    protected override float OnGetProgress() => Numbers.InverseLerp(FillRange.X, FillRange.Y, ProgressImage.FillAmount);
}
