namespace Vantrel.Game.Core.Channels.Commands;

/// <summary>Marks the loss of a play; it carries nothing.</summary>
public sealed class GameOverChannel : SettingsAsset;
