namespace Vantrel.Game.Core.Utilities;

/// <summary>Remembers how the home scene was reached, and runs one-off handlers at the next change of scene.</summary>
public sealed class SceneWatcher
{
    private const string HomeScene = "Home";
    private const string LoadingScene = "Loading";

    private static readonly HostLocal<SceneWatcher> _default = new(() => new SceneWatcher());

    private SceneWatcher() => Scenes.Changed.AddListener(OnSceneChanged);

    /// <summary>
    /// Raised with the names of the old and the new scene at the first change after <see cref="StartWatchSceneChange"/>. Its
    /// handlers are then removed.
    /// </summary>
    public event Action<string?, string>? OnNewScenePendingEvents;

    public static SceneWatcher Default => _default.Value;

    /// <summary>Becomes true, and stays so, once the home scene is entered from any scene but the loading scene.</summary>
    public bool IsHomeFromMain { get; private set; }

    public string? LastScene { get; private set; }

    public bool SceneChangePreparing { get; private set; }

    /// <summary>
    /// Does nothing itself. The watcher starts when <see cref="Default"/> is first read, and this call lets a caller say that this
    /// is why it reads it.
    /// </summary>
    public void Start() { }

    public void StartWatchSceneChange() => SceneChangePreparing = true;

    private void OnSceneChanged(string? oldScene, string newScene)
    {
        IsHomeFromMain |= newScene == HomeScene && LastScene is not (null or LoadingScene);
        if (SceneChangePreparing)
        {
            SceneChangePreparing = false;
            OnNewScenePendingEvents?.Invoke(oldScene, newScene);
            OnNewScenePendingEvents = null;
        }

        LastScene = newScene;
    }
}
