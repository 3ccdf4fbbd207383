using Vantrel.Game.Home.Records.Entities;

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
