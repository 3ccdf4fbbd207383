/*
 * Finds the node that an anchor's path leads to, and throws when there is none.
 */
namespace Vantrel.Game.Home.Flows.Anchoring;

public static class AnchorExtensions
{
    public static Node ToTransform(this IAnchor anchor)
    {
        Log.Info(anchor.Path);
        return Scenes.Find(anchor.Path) ?? throw new InvalidOperationException($"No node has the anchor's path \"{anchor.Path}\".");
    }
}
