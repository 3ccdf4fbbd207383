namespace Vantrel.Engine.SceneGraph;

/// <summary>Loads scenes by address and knows which are there.</summary>
public static class Scenes
{
    private static readonly HostLocal<State> _state = new(() => new State());

    /// <summary>Before the first scene is loaded this is an empty one without a name.</summary>
    public static Scene Active => _state.Value.Active;

    /// <summary>
    /// Raised with the old scene's name (null for the first of a run) and the new one's,
    /// after the new scene's components were created and before they start.
    /// </summary>
    public static GameEvent<string?, string> Changed => _state.Value.Changed;

    /// <summary>From a load's request to its activation.</summary>
    public static bool IsChanging => _state.Value.Loads.Exists(static load => load.IsOpen);

    public static IEnumerable<string> Addresses => _state.Value.Plans.Keys;

    /// <summary>The holders of all top nodes: the active scene, additive scenes, and what is kept.</summary>
    public static IEnumerable<Node> Roots => [Active.Root, .. _state.Value.Additive.Select(scene => scene.Root), Kept];

    internal static Node Kept => _state.Value.Kept.Root;

    /// <summary>Where a node without a parent goes.</summary>
    internal static Node Home => (_state.Value.Building ?? Active).Root;

    /// <summary>
    /// The builder is given the scene's root, and none of its components runs before the scene is activated.
    /// An awaited load first waits for <paramref name="prepare"/>, which is for work on other threads.
    /// </summary>
    public static void Register(string address, Action<Node> build, Func<Task>? prepare = null) =>
        _state.Value.Plans[address] = (build, prepare);

    public static bool Exists(string address) => _state.Value.Plans.ContainsKey(address);

    public static SceneLoad Load(string address, bool activate = true, CancellationToken token = default)
    {
        var load = new SceneLoad(address, activate, token);
        _state.Value.Loads.RemoveAll(static earlier => !earlier.IsOpen);
        _state.Value.Loads.Add(load);
        return load;
    }

    public static void LoadNow(string address) => Activate(Build(address));

    /// <summary>Active at once, beside the active scene, and gone with it.</summary>
    public static Scene LoadAdditive(string address)
    {
        var scene = Build(address);
        _state.Value.Additive.Add(scene);
        scene.Root.Release();
        return scene;
    }

    public static bool IsLoaded(string address) =>
        Active.Address == address || _state.Value.Additive.Exists(scene => scene.Address == address);

    public static void Unload(Scene? scene)
    {
        if (scene is not null && _state.Value.Additive.Remove(scene))
            scene.Root.Destroy();
    }

    public static void Unload(string address) => Unload(_state.Value.Additive.Find(scene => scene.Address == address));

    /// <summary>By a full path from a top node, such as "Canvas/Background".</summary>
    public static Node? Find(string path) => Roots.Select(root => root.Find(path.TrimStart('/'))).FirstOrDefault(node => node is not null);

    public static T? First<T>() where T : class => Roots.Select(root => root.GetBelow<T>()).FirstOrDefault(found => found is not null);

    public static List<T> All<T>() where T : class => [.. Roots.SelectMany(root => root.AllBelow<T>())];

    internal static Task Prepare(string address) => PlanOf(address).Prepare?.Invoke() ?? Task.CompletedTask;

    internal static Scene Build(string address)
    {
        var state = _state.Value;
        var scene = new Scene(address, held: true);
        var outer = state.Building;
        state.Building = scene;
        try
        {
            PlanOf(address).Build(scene.Root);
            return scene;
        }
        finally
        {
            state.Building = outer;
        }
    }

    private static (Action<Node> Build, Func<Task>? Prepare) PlanOf(string address) =>
        _state.Value.Plans.TryGetValue(address, out var plan)
            ? plan
            : throw new KeyNotFoundException($"No scene is registered as \"{address}\".");

    /// <summary>
    /// Destroys the old scene before any component of the new one is created. In the other order, the old components
    /// would clear, as they end, the shared references that the new ones have just set.
    /// </summary>
    internal static void Activate(Scene scene)
    {
        var oldName = Active.Name;
        DestroyLoaded();
        _state.Value.Active = scene;
        Log.Info($"Scene {scene.Name}");
        scene.Root.Release();
        Changed.Invoke(oldName.Length == 0 ? null : oldName, scene.Name);
    }

    internal static void DestroyAll()
    {
        DestroyLoaded();
        Kept.Destroy();
    }

    private static void DestroyLoaded()
    {
        Active.Root.Destroy();
        foreach (var scene in _state.Value.Additive.ToArray())
            Unload(scene);
    }

    private sealed class State
    {
        public readonly OrderedDictionary<string, (Action<Node> Build, Func<Task>? Prepare)> Plans = [];
        public readonly GameEvent<string?, string> Changed = new();
        public readonly List<Scene> Additive = [];
        public readonly List<SceneLoad> Loads = [];
        public readonly Scene Kept = new("Kept", held: false);
        public Scene Active = new("", held: false);
        public Scene? Building;
    }
}
