namespace Vantrel.Game.Home.PackProgress.Gateways;

public interface IPlayerLevelDataGateway
{
    /// <summary>The next level to be played.</summary>
    int GetLevel();
}
