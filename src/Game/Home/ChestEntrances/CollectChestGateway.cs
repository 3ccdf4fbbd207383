/*
 * Reads a chest's counters from the profile into a new Chest at each call, so lowering that copy
 * leaves the saved values alone.
 */
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Session;

namespace Vantrel.Game.Home.ChestEntrances;

/// <summary>The entrances' bridge to the saved profile.</summary>
public sealed class CollectChestGateway : ICollectChestGateway
{
    /// <summary>
    /// Taken once, at construction: a player put into the store later would not be seen here.
    /// </summary>
    private readonly Player _player = Director.Instance.Store.Player;

    public Chest GetChest(CollectibleType collectibleType)
    {
        var saved = collectibleType switch
        {
            CollectibleType.Level => _player.LevelChest,
            CollectibleType.Star => _player.StarChestProgress,
            _ => throw new ArgumentOutOfRangeException(nameof(collectibleType)),
        };
        if (collectibleType == CollectibleType.Star)
        {
            Log.Info($"Star Chest :total star = {saved.TotalValue},"
                + $"unlockedStar={saved.UnlockedValue},UnlockRequired={saved.UnlockRequired}");
        }
        // UnlockRequired must not be zero, because Chest divides by it. With total 17, unlocked 10
        // and required 5, Count is 1 and Progress 0.4.
        return new Chest(saved.TotalValue, saved.UnlockedValue, saved.UnlockRequired, saved.LastAddedProgress);
    }
}
