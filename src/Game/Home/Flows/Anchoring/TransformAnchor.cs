namespace Vantrel.Game.Home.Flows.Anchoring;

/// <summary>A place in the scene, as the inner layers know it: by its path alone.</summary>
public interface IAnchor
{
    string Path { get; }
}

public sealed class TransformAnchor(Node transform) : IAnchor
{
    public string Path => transform.Path;
}

public static class AnchorExtensions
{
    public static Node ToTransform(this IAnchor anchor)
    {
        Log.Info(anchor.Path);
        return Scenes.Find(anchor.Path) ?? throw new InvalidOperationException($"No node has the anchor's path \"{anchor.Path}\".");
    }
}
