namespace Vantrel.Game.Home.Backdrops;

public interface IBackgroundGateway
{
    /// <summary>The address of the scene's own background, or else of the shared one.</summary>
    string GetBackground(string sceneName);
}
