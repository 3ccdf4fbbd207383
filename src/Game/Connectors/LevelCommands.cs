using Vantrel.Game.Core.Channels;

namespace Vantrel.Game.Connectors;

/// <summary>The commands that the level's screens trigger, and whose work the level scene decides.</summary>
public sealed record LevelCommands(
    ScriptableCommand Magnifier,
    ScriptableCommand Agitator,
    ScriptableCommand BoxAdder,
    ScriptableCommand Magnet,
    ScriptableCommand Stopwatch,
    ScriptableCommand GoldPurchase,
    ScriptableCommand GoldRevive,
    ScriptableCommand Revive);
