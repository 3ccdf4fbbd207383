namespace Vantrel.Game.Core.Channels.Commands;

/// <summary>Marks a step of the game's flow; it carries nothing.</summary>
public sealed class ScriptableProcedure : SettingsAsset;
