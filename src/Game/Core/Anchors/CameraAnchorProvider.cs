/*
 * Fills a Camera anchor on enable and empties it on disable.
 */
namespace Vantrel.Game.Core.Anchors;

public sealed class CameraAnchorProvider : AnchorProvider<Camera>;
