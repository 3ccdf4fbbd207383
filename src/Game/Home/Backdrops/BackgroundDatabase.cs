/*
 * Builds a scene's background address, such as "Background/Home" for "Home", and falls back to
 * "Background" if no such asset exists.
 */
namespace Vantrel.Game.Home.Backdrops;

public sealed class BackgroundDatabase : IBackgroundGateway
{
    public const string DefaultBackground = "Background";
    public const string Group = "Background";

    public string GetBackground(string sceneName) => $"{Group}/{sceneName}" is var own && Assets.Exists(own) ? own : DefaultBackground;
}
