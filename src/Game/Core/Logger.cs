/*
 * Puts the game's tag before a message and passes it to the engine's log at the level of the
 * method called. If a node is given, its path becomes the engine log's tag, while the text keeps
 * the game's.
 */
namespace Vantrel.Game.Core;

/// <summary>The game's own log lines, marked with its name.</summary>
public static class Logger
{
    public const string Tag = "Vantrel";

    public static void Log(object? message) => Engine.Diagnostics.Log.Info(Mark(message));

    public static void Log(object? message, Node context) => Engine.Diagnostics.Log.Info(Mark(message), tag: context.Path);

    public static void LogWarning(object? message) => Engine.Diagnostics.Log.Warning(Mark(message));

    public static void LogError(object? message) => Engine.Diagnostics.Log.Error(Mark(message));

    private static string Mark(object? message) => $"{Tag} : {message}";
}
