namespace Vantrel.Game.Core.Channels.Commands;

/// <summary>Passes on a node, or null for "none".</summary>
public sealed class GameObjectSubject : ScriptableSubject<Node?>;
