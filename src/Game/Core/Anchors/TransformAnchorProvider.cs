/*
 * With no Anchor set, it provides the node it sits on.
 */
namespace Vantrel.Game.Core.Anchors;

public sealed class TransformAnchorProvider : AnchorProvider<Node>;
