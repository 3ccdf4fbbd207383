using Vantrel.Game.Session;

namespace Vantrel.Game.Home.Bars;

/// <summary>
/// The two things that place the player between packs: the levels that open one, and the level that the player has reached.
/// </summary>
public interface IPackProgressDataGateway
{
    /// <summary>The first level from this one on that opens a pack, or 0.</summary>
    int GetNextPackLevel(int playerLevel);

    /// <summary>The last level before this one that opens a pack, or 0.</summary>
    int GetLastPackLevel(int playerLevel);
}

public sealed class PackProgressDatabase : IPackProgressDataGateway, IDisposable
{
    private readonly AssetRef<PackUnlockLevelData> _data = PackUnlockLevelData.Address;

    private IEnumerable<int> Levels => _data.Get().UnlockLevels.Select(pack => pack.UnlockLevel);

    public int GetNextPackLevel(int playerLevel) => Levels.Where(level => level >= playerLevel).DefaultIfEmpty().Min();

    public int GetLastPackLevel(int playerLevel) => Levels.Where(level => level < playerLevel).DefaultIfEmpty().Max();

    public void Dispose() => _data.Release();
}

/// <summary>A pack, and the level whose win opens it.</summary>
public readonly record struct PackUnlock(int Id, int UnlockLevel);

/// <summary>When each of the locked packs opens.</summary>
public sealed class PackUnlockLevelData : SettingsAsset
{
    public const string Address = "Data/Pack/UnlockLevel";

    public IReadOnlyList<PackUnlock> UnlockLevels { get; init; } = [];
}

public interface IPlayerLevelDataGateway
{
    /// <summary>The next level to be played.</summary>
    int GetLevel();
}

/// <summary>Reads the saved level once, and never writes.</summary>
public sealed class PlayerLevelDatabase : IPlayerLevelDataGateway
{
    private readonly JsonFile<PlayerData> _storage = new(Store.PlayerKey);

    public int GetLevel() => _storage.Data.MainGameLevel;
}

/// <summary>The one field of the profile's file that the pack bar needs.</summary>
public sealed class PlayerData
{
    [Stored("mainGameLevel")] public int MainGameLevel { get; init; } = 1;
}
