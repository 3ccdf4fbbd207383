/*
 * Holds scene addresses as compile-time constants, so code in another assembly that uses one keeps
 * the old text until it is rebuilt.
 */
namespace Vantrel.Game.Core;

/// <summary>The addresses of the game's scenes.</summary>
public static class SceneKeys
{
    public const string Start = "Scenes/Start";
    public const string Loading = "Scenes/Loading";
    public const string Home = "Scenes/Home";
    public const string GuideGame = "Scenes/GuideGame";
    public const string MainGame = "Scenes/MainGame";
    public const string DebugModel = "Scenes/Debug";
    public const string DebugNewPack = "Scenes/DebugNewPack";
}
