namespace Vantrel.Game.Core.Channels;

/// <summary>Marks the state of a play; it carries nothing. Nothing in the game uses it.</summary>
public sealed class GameStateChannel : SettingsAsset;

/// <summary>Marks the loss of a play; it carries nothing. Nothing in the game uses it.</summary>
public sealed class GameOverChannel : SettingsAsset;

/// <summary>Marks a step of the game's flow; it carries nothing. Nothing in the game uses it.</summary>
public sealed class ScriptableProcedure : SettingsAsset;
