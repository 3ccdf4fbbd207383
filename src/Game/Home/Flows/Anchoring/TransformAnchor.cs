/*
 * Anchors to a live node, whose path is read afresh each time.
 */
namespace Vantrel.Game.Home.Flows.Anchoring;

public sealed class TransformAnchor(Node transform) : IAnchor
{
    public string Path => transform.Path;
}
