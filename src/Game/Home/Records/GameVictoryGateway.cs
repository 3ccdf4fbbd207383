using Vantrel.Game.Core.State;
using Vantrel.Game.Home.Records.Entities;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Model.Rewards;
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

    private static Chest Convert(SavedChest chest) => new(chest.TotalValue - chest.UnlockedValue, chest.UnlockRequired, chest.LastAddedProgress);

    public ChestReward? GetStarChestRewards() => Convert(_player.StarChestRewardData);

    public ChestReward? GetLevelChestRewards() => Convert(_player.LevelChestRewardData);

    private static ChestReward? Convert(ChestRewardData? data) =>
        data == null ? null : new([.. (data.ChestItems ?? []).Select(reward => new ChestItem(reward.ItemName, reward.Count))]);

    public PlayerPack GetCurrentPlayerPack() => _playerPackFactory.Create(_player.MainGameLevel - 1);

    public void ResetStarChestData()
    {
        var chest = _player.StarChestProgress;
        if (chest.Unlock())
        {
            Items.IncrementStarBox();
            chest.ThrowOverFlowValue();
            if (chest.UnlockRequired == ChestRules.Stars)
                chest.UnlockRequired = ChestRules.StarsForNextChest(_player.LastStarChestLevel);
        }

        _player.StarChestRewardData = null;
    }

    public void ResetLevelChestData()
    {
        var chest = _player.LevelChest;
        if (chest.Unlock())
        {
            Items.IncrementLevelBox();
            chest.UnlockRequired = ChestRules.PointsForNextLevelChest(chest);
        }

        _player.LevelChestRewardData = null;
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
