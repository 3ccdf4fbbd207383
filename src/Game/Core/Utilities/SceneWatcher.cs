namespace Vantrel.Game.Core.Utilities;

/// <summary>Remembers how the home scene was reached, and runs one-off handlers at the next change of scene.</summary>
public sealed class SceneWatcher
{
    private const string HomeScene = "Home";
    private const string LoadingScene = "Loading";

    private static readonly HostLocal<SceneWatcher> _default = new(() => new SceneWatcher());

    private SceneWatcher() => Scenes.Changed.AddListener(OnSceneChanged);

    /// <summary>Raised with the old and the new scene's name at the first change after <see cref="StartWatchSceneChange"/>, then emptied.</summary>
    public event Action<string?, string>? OnNewScenePendingEvents;

    public static SceneWatcher Default => _default.Value;

    /// <summary>True from the first time that the home scene followed another scene than the loading scene.</summary>
    public bool IsHomeFromMain { get; private set; }

    public string? LastScene { get; private set; }

    public bool SceneChangePreparing { get; private set; }

    /// <summary>Asking for the watcher is what makes it watch; this names that intent.</summary>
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
