namespace Vantrel.Game.Core.Channels.Commands;

/// <summary>Marks the state of a play; it carries nothing.</summary>
public sealed class GameStateChannel : SettingsAsset;
