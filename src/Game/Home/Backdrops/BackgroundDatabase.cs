namespace Vantrel.Game.Home.Backdrops;

public interface IBackgroundGateway
{
    /// <summary>The address of the scene's own background, or else of the shared one.</summary>
    string GetBackground(string sceneName);
}

public sealed class BackgroundDatabase : IBackgroundGateway
{
    public const string DefaultBackground = "Background";
    public const string Group = "Background";

    public string GetBackground(string sceneName) => $"{Group}/{sceneName}" is var own && Assets.Exists(own) ? own : DefaultBackground;
}
