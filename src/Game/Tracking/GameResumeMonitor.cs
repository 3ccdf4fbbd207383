/*
 * Turns changes of focus into app_pause and app_resume events that carry the top scene of
 * TrackerDataTool. Losing focus stores the time, and the next gain of focus measures from it.
 */
namespace Vantrel.Game.Tracking;

/// <summary>Reports where the player was on leaving the game, and for how long.</summary>
public sealed class GameResumeMonitor : Component
{
    /// <summary>
    /// Set at creation, so a resume that no pause preceded counts from there.
    /// </summary>
    private DateTime _gameAppPauseTime = Clock.UtcNow;

    protected override void OnCreate() => Node.KeepAcrossScenes();

    protected override void OnFocus(bool focused)
    {
        var scene = TrackerDataTool.Instance.GetTopTrackerScene();
        // An empty stack yields defaultScene, the enum's zero value; then no event is sent and the
        // stored pause time stays as it was.
        if (scene == TrackerScene.defaultScene)
            return;
        Log.Info($"GameResumeMonitor >>> hasFocus = {focused},TopScene = {scene}");
        if (focused)
            Tracker.SendEvent("app_resume", ("scene", scene), ("durationInSec", GetAppPauseDurationSec()));
        else
        {
            _gameAppPauseTime = Clock.UtcNow;
            Tracker.SendEvent("app_pause", ("scene", scene));
        }
    }

    private long GetAppPauseDurationSec() => (long)(Clock.UtcNow - _gameAppPauseTime).TotalSeconds;
}
