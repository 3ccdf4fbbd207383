namespace Vantrel.Game.Tracking;

/// <summary>A stack of the places that the player is in, such as an ad over a level. Each place's code adds and removes it.</summary>
public sealed class TrackerDataTool
{
    private static readonly HostLocal<TrackerDataTool> _instance = new(() => new());
    private readonly List<TrackerScene> _scenes = [];

    public static TrackerDataTool Instance => _instance.Value;

    public TrackerScene GetTopTrackerScene() => _scenes.FirstOrDefault();

    /// <summary>Puts the scene on top. The home screen and the level clear the stack first, since nothing lies below them.</summary>
    public void UpdateTrackScene(TrackerScene scene)
    {
        _scenes.RemoveAll(other => other == scene || scene is TrackerScene.home or TrackerScene.game);
        _scenes.Insert(0, scene);
        Log.Info("GameResumeMonitor >>> UpdateTrackScene _sceneList = " + PrintSceneList());
    }

    public void RemoveTrackScene(TrackerScene scene)
    {
        _scenes.Remove(scene);
        Log.Info("GameResumeMonitor >>> RemoveTrackScene  _sceneList = " + PrintSceneList());
    }

    public string PrintSceneList() => string.Concat(_scenes.Select(scene => $"{scene}---"));
}

/// <summary>Where the player is. The members' names are sent as they are spelled.</summary>
public enum TrackerScene
{
    defaultScene, appOpen, privacy, loading, tutorial, home, shop, game,
    ReviveOutOfBox, RetryOutOfBox, ReviveOutOfTime, RetryOutOfTime, gameWin, adsInter, adsReward,
}

/// <summary>Reports where the player was on leaving the game, and for how long.</summary>
public sealed class GameResumeMonitor : Component
{
    private DateTime _gameAppPauseTime = Clock.UtcNow;

    protected override void OnCreate() => Node.KeepAcrossScenes();

    protected override void OnFocus(bool focused)
    {
        var scene = TrackerDataTool.Instance.GetTopTrackerScene();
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
