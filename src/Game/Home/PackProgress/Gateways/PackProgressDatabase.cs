/*
 * Finds the pack levels around a player's level in the settings asset, which stays referenced
 * until Dispose releases it.
 */
namespace Vantrel.Game.Home.PackProgress.Gateways;

public sealed class PackProgressDatabase : IPackProgressDataGateway, IDisposable
{
    private readonly AssetRef<PackUnlockLevelData> _data = PackUnlockLevelData.Address;

    private IEnumerable<int> Levels => _data.Get().UnlockLevels.Select(pack => pack.UnlockLevel);

    /// <summary>
    /// With packs at 5 and 9, level 5 gives 5 and level 10 gives 0, since DefaultIfEmpty supplies a
    /// 0.
    /// </summary>
    public int GetNextPackLevel(int playerLevel) => Levels.Where(level => level >= playerLevel).DefaultIfEmpty().Min();

    public int GetLastPackLevel(int playerLevel) => Levels.Where(level => level < playerLevel).DefaultIfEmpty().Max();

    public void Dispose() => _data.Release();
}
