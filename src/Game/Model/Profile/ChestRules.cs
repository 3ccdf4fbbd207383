using Vantrel.Game.Core;

namespace Vantrel.Game.Model.Profile;

/// <summary>
/// How many points each chest needs, and how a full one is closed. A chest is closed in the same way whether the player saw it open
/// or the game was restarted before that.
/// </summary>
public static class ChestRules
{
    public const int Stars = 1000;
    public const int LevelsPerPack = 10;

    private const int LateStars = 1500;
    private const int FirstLateLevel = 40;
    private const int LevelsPerChest = 10;
    private const float OldStars = 100;
    private const int FirstVersionWithNewStars = 48;

    public static int StarsForNextChest(int lastStarChestLevel) => lastStarChestLevel >= FirstLateLevel ? LateStars : Stars;

    /// <summary>The points missing to the next total of 11, 21, 31 and so on, which the win of level 10, 20 or 30 brings.</summary>
    public static int PointsForNextLevelChest(Chest levelChest) => LevelsPerChest + 1 - levelChest.UnlockedValue % LevelsPerChest;

    /// <summary>
    /// Whether this is the first level chest, which the one point for winning the tutorial fills. The size is compared as well,
    /// because an older profile that never saved this chest's opening still has only one spent point while it fills the second.
    /// </summary>
    public static bool IsFirstLevelChest(Chest levelChest) => levelChest is { UnlockedValue: 1, UnlockRequired: 1 };

    /// <summary>An unknown first-install version is -1, and must not be taken for an old one.</summary>
    internal static bool HasOldStarScale(long firstInstallVersion) => firstInstallVersion is > 0 and < FirstVersionWithNewStars;

    internal static void ConvertOldStars(Chest chest)
    {
        var pending = chest.TotalValue - chest.UnlockedValue;
        var share = pending / OldStars;
        chest.MigrateTotalValue(chest.UnlockedValue + (int)(share * chest.UnlockRequired));
        Logger.Log($"User Migrate data: oldStar({pending}),oldRatio({share},migrate Star{chest.TotalValue}.)");
    }

    /// <summary>Counts a full star chest as handed out and begins the next, without the stars that were left over.</summary>
    public static void CloseStarChest(Player player)
    {
        var chest = player.StarChestProgress;
        player.FilledStarChestSize = null;
        player.StarChestRewardData = null;
        if (!chest.Unlock())
            return;

        Items.IncrementStarBox();
        chest.ThrowOverFlowValue();
        chest.UnlockRequired = StarsForNextChest(player.LastStarChestLevel);
    }

    /// <summary>Counts a full level chest as handed out and begins the next.</summary>
    public static void CloseLevelChest(Player player)
    {
        var chest = player.LevelChest;
        player.LevelChestRewardData = null;
        if (!chest.Unlock())
            return;

        Items.IncrementLevelBox();
        chest.UnlockRequired = PointsForNextLevelChest(chest);
    }

    /// <summary>
    /// Closes a star chest that was saved full. It is judged by the size that it had when it was filled, because filling it may
    /// have raised the size of the next one.
    /// </summary>
    internal static void CloseReadyStarChest(Player player)
    {
        var chest = player.StarChestProgress;
        var nextSize = StarsForNextChest(player.LastStarChestLevel);

        // Older files do not hold that size. If their latest win filled a chest, the smaller size is assumed: closing a chest
        // empties it, so any stars in it belong to the chest that was filled.
        var isFilledByLatestWin = player.LastStarChestLevel == player.MainGameLevel;
        chest.UnlockRequired = player.FilledStarChestSize ?? (isFilledByLatestWin ? Stars : nextSize);
        CloseStarChest(player);
        chest.UnlockRequired = nextSize;
    }

    /// <summary>
    /// Limits the numbers of a level chest that was read from a file. Waiting chests are closed one by one, so a huge number from
    /// a damaged file would hold up the start for hours. Each level gives one point, so the level is the limit. Only a debug jump
    /// to an earlier level leaves more points than that, and then at most one chest's worth of them is unspent.
    /// </summary>
    internal static void CheckLevelChest(Chest chest, int level, int highestLevel)
    {
        chest.UnlockedValue = StoredValue.Within(chest.UnlockedValue, 0, highestLevel, "spent points of the level chest");
        var mostPoints = Math.Max(level, chest.UnlockedValue + PointsForNextLevelChest(chest));
        chest.MigrateTotalValue(StoredValue.Within(chest.TotalValue, 0, mostPoints, "points of the level chest"));
        chest.ExtraCount = StoredValue.Within(chest.ExtraCount, 0, level, "level chests granted in advance");
    }

    internal static void CloseReadyLevelChests(Player player)
    {
        var chest = player.LevelChest;
        var isFirstChest = chest is { TotalValue: < 2 } or { TotalValue: 2, UnlockedValue: 1 };
        chest.UnlockRequired = isFirstChest ? 1 : PointsForNextLevelChest(chest);

        // A new profile starts with one point, which must not count as a full chest.
        while (chest is { TotalValue: >= 2, CanUnlock: true })
            CloseLevelChest(player);
    }
}

/// <summary>What a full chest holds. It is kept in memory only, because a chest that was saved full is closed when it is read.</summary>
public sealed class ChestRewardData
{
    public List<Items.Reward>? ChestItems { get; set; }
}

/// <summary>The levels from which the star chest is offered. Nothing in the game uses it.</summary>
[AddressablePath("Data/StarChestLevelData")]
public sealed class StarChestLevelData : SettingsAsset
{
    [Stored("unlocks")] public List<StarChestUnlock> StarChestUnlocks { get; init; } = [];
}

public readonly record struct StarChestUnlock([property: Stored("unlockLevel")] int UnlockLevel, [property: Stored("state")] bool State);
