namespace Vantrel.Engine.Tweening;

/// <summary>The formulas of the named eases.</summary>
public static class Eases
{
    private const float Overshoot = 1.70158f;

    /// <summary>The progress at a share of the time; exactly 0 and 1 at and beyond the ends.</summary>
    public static float At(this Ease ease, float time) => time <= 0 ? 0 : time >= 1 ? 1 : ease switch
    {
        Ease.InSine => 1 - MathF.Cos(time * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(time * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(time * MathF.PI)) / 2,
        Ease.InQuad => time * time,
        Ease.OutQuad => time * (2 - time),
        Ease.InOutQuad => InThenOut(Ease.InQuad, time),
        Ease.InCubic => time * time * time,
        Ease.OutCubic => 1 - Ease.InCubic.At(1 - time),
        Ease.InOutCubic => InThenOut(Ease.InCubic, time),
        Ease.InBack => time * time * ((Overshoot + 1) * time - Overshoot),
        Ease.OutBack => 1 - Ease.InBack.At(1 - time),
        Ease.OutElastic => 1 - MathF.Pow(2, -10 * time) * MathF.Cos(time * MathF.Tau / 0.3f),
        Ease.OutBounce => Bounce(time * 2.75f),
        _ => time,
    };

    private static float InThenOut(Ease easeIn, float time) =>
        time < 0.5f ? easeIn.At(2 * time) / 2 : 1 - easeIn.At(2 - 2 * time) / 2;

    // One fall and three hops, each half as long as the one before.
    private static float Bounce(float time)
    {
        var (peakTime, halfWidth) = time switch
        {
            < 1 => (0, 1),
            < 2 => (1.5f, 0.5f),
            < 2.5f => (2.25f, 0.25f),
            _ => (2.625f, 0.125f),
        };
        return 1 - halfWidth * halfWidth + (time - peakTime) * (time - peakTime);
    }
}
