namespace Vantrel.Game.Home.PackProgress.Gateways;

public interface IPackProgressDataGateway
{
    /// <summary>The first level from this one on that opens a pack, or 0.</summary>
    int GetNextPackLevel(int playerLevel);

    /// <summary>The last level before this one that opens a pack, or 0.</summary>
    int GetLastPackLevel(int playerLevel);
}
