namespace Vantrel.Game.Boosters.Visuals;

/// <summary>The settings of a skill's effect. Each display makes objects of its own, and cancelling it clears them away at once.</summary>
public abstract class ScriptableEffect : SettingsAsset
{
    public GameEvent OnStart { get; } = new();
    public GameEvent OnEnd { get; } = new();
}

/// <summary>The objects and sounds of one display of an effect, all released with it.</summary>
internal sealed class Showing : IDisposable
{
    private readonly List<Node> _instances = [];
    private readonly List<AssetRef<SoundClip>> _sounds = [];

    /// <summary>The instance is hidden, so that nothing of it starts before it is in its place.</summary>
    public Node Load(string address, Node? parent = null)
    {
        _instances.Add(Assets.Instantiate(address, parent, active: false));
        return _instances[^1];
    }

    public static Node ShowAt(Node node, Vector3 position)
    {
        node.Position = position;
        node.SetActive(true);
        return node;
    }

    public static Node Part(Node root, string path) =>
        root.Find(path) ?? throw new InvalidOperationException($"The effect \"{root.Name}\" needs a child \"{path}\".");

    public void Play(AssetRef<SoundClip> sound)
    {
        _sounds.Add(sound);
        AudioUtility.Play(sound);
    }

    public void Dispose()
    {
        _instances.ForEach(Assets.Release);
        AudioUtility.Release([.. _sounds]);
    }
}
