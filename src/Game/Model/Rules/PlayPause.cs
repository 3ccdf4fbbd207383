namespace Vantrel.Game.Model.Rules;

/// <summary>
/// The one way to halt a play and to let it go on. A halted play takes no taps, and its countdown and combo stand, while items that
/// fall still come to rest. The pause screen and the ad break stop the clock as well, so that everything stands.
/// A play that was given up stays halted, whatever dialog closes over it, until it is reset for a retry.
/// </summary>
public static class PlayPause
{
    public static void Pause(this IGame game, bool stopsClock = false)
    {
        SetPaused(game, true);
        if (stopsClock)
            SetTimeScale(0);
    }

    public static void Resume(this IGame game)
    {
        SetPaused(game, false);
        RunClock();
    }

    /// <summary>Lets the clock run again, but not the play: another dialog follows, or another scene.</summary>
    public static void RunClock() => SetTimeScale(1);

    private static void SetPaused(IGame game, bool isPaused)
    {
        if (!game.IsGivenUp)
            game.IsPaused = isPaused;
    }

    private static void SetTimeScale(int scale)
    {
        Clock.TimeScale = scale;
        Log.Info($"Time scale : {scale}");
    }
}
