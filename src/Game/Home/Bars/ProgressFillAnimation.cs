using System.Collections;

namespace Vantrel.Game.Home.Bars;

/// <summary>Fills a bar that a timeline's player refers to. On a ring, an effect rides on the head of the fill.</summary>
public sealed class ProgressFillAnimation : Component
{
    /// <summary>The key under which the bar usually stands in the references of a timeline's player.</summary>
    public const string BarReference = "ProgressBar";

    public string ProgressBarReference { get; init; } = BarReference;

    public Ease Ease { get; init; } = Ease.Linear;

    /// <summary>The seconds of a fill, from X for no distance to Y for the whole bar.</summary>
    public Vector2 DurationRange { get; init; } = new(0.29f, 0.5f);

    public float MinDuration { get; init; } = 0.33f;

    /// <summary>Stands in the ring's middle and is turned with the fill.</summary>
    public Node? VfxHolder { get; init; }

    /// <summary>The shares of a turn at which the effect stands for an empty and a full bar.</summary>
    public Vector2 FillRange { get; init; } = new(0, 1);

    public ProgressBar? ProgressBar { get; set; }

    public void Resolve(TimelinePlayer resolver) =>
        ProgressBar = resolver.References.GetValueOrDefault(ProgressBarReference) as ProgressBar;

    public float CalculateFillDuration(float start, float end) =>
        Math.Max(MinDuration, Numbers.Lerp(DurationRange.X, DurationRange.Y, end - start));

    public Tween DoProgressFill(float start, float end) =>
        Tweens.To(start, end, CalculateFillDuration(start, end), Show).Ease(Ease).For(this);

    private void Show(float value)
    {
        ProgressBar?.Progress = value;
        UpdateVFX(value);
        if (ProgressBar?.Node.Parent is { } ring)
            VfxHolder?.LocalScale = ring.LocalScale;
    }

    private void UpdateVFX(float value) => VfxHolder?.LocalAngles = new Vector3(0, 0, -360 * RemapProgress(value));

    public float RemapProgress(float value) => Numbers.Lerp(FillRange.X, FillRange.Y, value);

    public IEnumerator ProgressFill(float start, float end)
    {
        yield return DoProgressFill(start, end).End(Token);
    }
}
