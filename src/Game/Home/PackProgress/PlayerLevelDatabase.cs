using Vantrel.Game.Session;

namespace Vantrel.Game.Home.PackProgress;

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
