using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Records.Entities;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;
using Chest = Vantrel.Game.Home.Records.Entities.Chest;
using SavedChest = Vantrel.Game.Model.Profile.Chest;

namespace Vantrel.Game.Home.Records;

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
        data == null ? null : new([.. (data.ChestItems ?? []).Select(reward => new ChestItem(reward.ItemName, reward.Count))]);

    public PlayerPack GetCurrentPlayerPack() => _playerPackFactory.Create(_player.MainGameLevel - 1);

    public void ResetStarChestData()
    {
        ChestRules.CloseStarChest(_player);
        _player.StarChestRewardData = null;
        Director.Instance.Store.CommitPlayer();
    }

    public void ResetLevelChestData()
    {
        ChestRules.CloseLevelChest(_player.LevelChest);
        _player.LevelChestRewardData = null;
        Director.Instance.Store.CommitPlayer();
    }

    public void UpdateGoldCount()
    {
        if (_player.UnSavedGoldCount <= 0)
            return;

        _player.AddItem(ItemNames.GoldCoins, _player.UnSavedGoldCount);
        _player.UnSavedGoldCount = 0;
        Director.Instance.Store.CommitPlayer();
    }
}
