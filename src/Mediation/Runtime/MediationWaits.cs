namespace Vantrel.Mediation.Runtime;

/// <summary>The mediation's waits. They run in the frame loop and end with its hidden component.</summary>
public static class MediationWaits
{
    private const float LongestFrame = 0.05f;

    public static CancellationToken Lifetime => MediationBehavior.Instance.Token;

    public static Task RealSeconds(float seconds) => Wait.RealSeconds(seconds, Lifetime);

    /// <summary>Runs on while the time scale is 0, but not while an ad's page covers the game or its window is minimised.</summary>
    public static async Task ForegroundSeconds(float seconds)
    {
        for (var left = seconds; left > 0; left -= Clock.IsSuspended ? 0 : Clock.UnscaledDelta)
            await Wait.NextFrame(Lifetime);
    }

    /// <summary>A real-time wait as long as the last frame was, times the count.</summary>
    public static Task WaitForFrames(int frameCount) => RealSeconds(MathF.Min(Clock.RealDelta, LongestFrame) * frameCount);

    /// <summary>Tests at once, and then once a frame.</summary>
    public static Task Until(Func<bool> test) => test() ? Task.CompletedTask : Wait.Until(test, Lifetime);

    /// <summary>Tests at once, and then after each interval of game time.</summary>
    public static async Task WaitUntilWithInterval(Func<bool> test, float intervalSeconds)
    {
        while (!test())
            await Wait.Seconds(intervalSeconds, Lifetime);
    }
}
