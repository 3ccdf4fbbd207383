using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using SavedChest = Vantrel.Game.Model.Profile.Chest;

namespace Vantrel.Game.Home.Records;

/// <summary>What the celebrations need of the saved profile.</summary>
public interface IGameVictoryGateway
{
    Chest GetStarsChest();

    Chest GetLevelChest();

    /// <summary>What the ready chest holds; null when nothing was drawn for it.</summary>
    ChestReward? GetStarChestRewards();

    /// <inheritdoc cref="GetStarChestRewards"/>
    ChestReward? GetLevelChestRewards();

    /// <summary>Where the level that was just won leaves the player with packs.</summary>
    PlayerPack GetCurrentPlayerPack();

    /// <summary>Closes a ready chest, begins the next, and saves.</summary>
    void ResetStarChestData();

    /// <inheritdoc cref="ResetStarChestData"/>
    void ResetLevelChestData();

    /// <summary>Adds the gold of chests, which was held back for their opening, and saves.</summary>
    void UpdateGoldCount();
}

/// <summary>The celebrations' bridge to the saved profile.</summary>
public sealed class GameVictoryGateway : IGameVictoryGateway
{
    private readonly Player _player = Director.Instance.Store.Player;
    private readonly PlayerPackFactory _playerPackFactory = new();

    public Chest GetStarsChest() => Convert(_player.StarChestProgress);

    public Chest GetLevelChest() => Convert(_player.LevelChest);

    private static Chest Convert(SavedChest chest) =>
        new(chest.TotalValue - chest.UnlockedValue, chest.UnlockRequired, chest.LastAddedProgress);

    public ChestReward? GetStarChestRewards() => Convert(_player.StarChestRewardData);

    public ChestReward? GetLevelChestRewards() => Convert(_player.LevelChestRewardData);

    private static ChestReward? Convert(ChestRewardData? data) =>
        data is null ? null : new([.. (data.ChestItems ?? []).Select(reward => new ChestItem(reward.ItemName, reward.Count))]);

    public PlayerPack GetCurrentPlayerPack() => _playerPackFactory.Create(_player.MainGameLevel - 1);

    public void ResetStarChestData()
    {
        ChestRules.CloseStarChest(_player);
        Director.Instance.Store.CommitPlayer();
    }

    public void ResetLevelChestData()
    {
        ChestRules.CloseLevelChest(_player);
        Director.Instance.Store.CommitPlayer();
    }

    public void UpdateGoldCount()
    {
        if (_player.BookChestGold() > 0)
            Director.Instance.Store.CommitPlayer();
    }
}
