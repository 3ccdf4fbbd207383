namespace Vantrel.Game.Tracking;

/// <summary>Where the player is. The members' names are sent as they are spelled.</summary>
public enum TrackerScene
{
    defaultScene, appOpen, privacy, loading, tutorial, home, shop, game,
    ReviveOutOfBox, RetryOutOfBox, ReviveOutOfTime, RetryOutOfTime, gameWin, adsInter, adsReward,
}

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
