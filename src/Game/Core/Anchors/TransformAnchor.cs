/*
 * Holds a Node, with all its behaviour inherited from RuntimeAnchorBase.
 */
namespace Vantrel.Game.Core.Anchors;

public sealed class TransformAnchor : RuntimeAnchorBase<Node>;
