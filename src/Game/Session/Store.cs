using Vantrel.Game.Core.State;
using Vantrel.Game.Model;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Race;

namespace Vantrel.Game.Session;

/// <summary>The three saved records. Each is read at its first use, and written only when the code that changed it commits.</summary>
public sealed class Store
{
    public const string PlayerKey = "Storage_Player";
    public const string AppUsageKey = "Storage_AppUsage";
    public const string MagicRaceKey = "Storage_MagicRaceConductor";
    public const int WelcomeGold = 150;

    private readonly JsonStorage<Player> _playerStorage = new(PlayerKey, CreateNewPlayer);
    private readonly JsonStorage<AppUsage> _appUsageStorage = new(AppUsageKey);
    private readonly JsonStorage<MagicRaceConductor> _magicRaceConductorStorage = new(MagicRaceKey);

    public Player Player => _playerStorage.Data;

    public AppUsage AppUsage => _appUsageStorage.Data;

    /// <summary>Whether the game runs here for the first time. A count of starts that cannot be read makes nobody a new player.</summary>
    public bool IsFirstOpen => AppUsage.IsFirstOpen && !_appUsageStorage.LastLoadFailed;

    public MagicRaceConductor MagicRaceConductor => _magicRaceConductorStorage.Data;

    public IStorable<Player> StorablePlayer => field ??= CreateStorable(_playerStorage);

    public IStorable<MagicRaceConductor> StorableMagicRaceConductor => field ??= CreateStorable(_magicRaceConductorStorage);

    /// <summary>True from the start of the program until the level scene has built its first game.</summary>
    public bool AppReopen { get; private set; } = true;

    public DebugModels DebugModels { get; } = new();

    /// <summary>Saves the profile and the usage record, but not the race.</summary>
    public void Commit()
    {
        CommitPlayer();
        CommitAppUsage();
    }

    public void CommitPlayer() => _playerStorage.Save();

    /// <summary>Saves the profile, and answers whether it is on the disk.</summary>
    public bool TryCommitPlayer() => _playerStorage.TrySave(Player);

    public void CommitAppUsage() => _appUsageStorage.Save();

    public void CommitMagicRace() => _magicRaceConductorStorage.Save();

    public void ResetAppReopen() => AppReopen = false;

    private static Storable<T> CreateStorable<T>(JsonStorage<T> storage) where T : class => new(storage, () => storage.Data);

    /// <summary>The welcome gift is there from the beginning, so that a first start which is cut off can neither lose nor repeat it.</summary>
    private static Player CreateNewPlayer()
    {
        var player = new Player();
        player.AddMainGameLevel();
        player.AddItem(ItemNames.GoldCoins, WelcomeGold);
        return player;
    }
}
