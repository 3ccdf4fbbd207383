using Vantrel.Game.Session;

namespace Vantrel.Game.Home.PackProgress.Gateways;

/// <summary>Reads the saved level once, and never writes.</summary>
public sealed class PlayerLevelDatabase : IPlayerLevelDataGateway
{
    private readonly JsonFile<PlayerData> _storage = new(Store.PlayerKey);

    public int GetLevel() => _storage.Data.MainGameLevel;
}
