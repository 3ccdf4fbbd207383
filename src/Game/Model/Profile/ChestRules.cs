using Vantrel.Game.Core;
using Vantrel.Game.Model.Rewards;

namespace Vantrel.Game.Model.Profile;

/// <summary>How many points each chest needs, and how a full one is closed: the same way after its opening and after a restart.</summary>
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

    /// <summary>The first level chest needs 11 points, because a new profile starts with one; every later one needs 10.</summary>
    public static int PointsForNextLevelChest(Chest levelChest) => LevelsPerChest + 1 - levelChest.UnlockedValue % LevelsPerChest;

    /// <summary>
    /// The chest that the tutorial's one point fills. The spent points alone do not tell it from the next one:
    /// in an older profile that never saved its opening, its point is not spent but counts towards that.
    /// </summary>
    public static bool IsFirstLevelChest(Chest levelChest) => levelChest is { UnlockedValue: 1, UnlockRequired: 1 };

    /// <summary>An unknown first-install version is -1, and must not be taken for an old one.</summary>
    internal static bool HasOldStarScale(long firstInstallVersion) => firstInstallVersion is > 0 and < FirstVersionWithNewStars;

    internal static void ConvertOldStars(Chest chest)
    {
        int pending = chest.TotalValue - chest.UnlockedValue;
        float share = pending / OldStars;
        chest.MigrateTotalValue(chest.UnlockedValue + (int)(share * chest.UnlockRequired));
        Logger.Log($"User Migrate data: oldStar({pending}),oldRatio({share},migrate Star{chest.TotalValue}.)");
    }

    /// <summary>Counts a full star chest as handed out and begins the next, without the stars that were left over.</summary>
    public static void CloseStarChest(Player player)
    {
        var chest = player.StarChestProgress;
        player.FilledStarChestSize = null;
        if (!chest.Unlock()) return;

        Items.IncrementStarBox();
        chest.ThrowOverFlowValue();
        chest.UnlockRequired = StarsForNextChest(player.LastStarChestLevel);
    }

    /// <summary>Counts a full level chest as handed out and begins the next.</summary>
    public static void CloseLevelChest(Chest chest)
    {
        if (!chest.Unlock()) return;

        Items.IncrementLevelBox();
        chest.UnlockRequired = PointsForNextLevelChest(chest);
    }

    /// <summary>A stored chest is measured by the size at which it was filled, since filling it may have raised that of the next.</summary>
    internal static void CloseReadyStarChest(Player player)
    {
        var chest = player.StarChestProgress;
        int nextSize = StarsForNextChest(player.LastStarChestLevel);

        // Older files lack that size. There, stars in a chest that the latest win has filled show that it was never emptied.
        bool isFilledByLatestWin = player.LastStarChestLevel == player.MainGameLevel;
        chest.UnlockRequired = player.FilledStarChestSize ?? (isFilledByLatestWin ? Stars : nextSize);
        CloseStarChest(player);
        chest.UnlockRequired = nextSize;
    }

    /// <summary>
    /// Waiting chests are closed one by one, so impossible points would hold the start up for hours. Each level gives one point;
    /// only a debug jump backwards leaves more, and then no more than a chest of them is unspent.
    /// </summary>
    internal static void CheckLevelChest(Chest chest, int level, int highestLevel)
    {
        chest.UnlockedValue = StoredValue.Within(chest.UnlockedValue, 0, highestLevel, "spent points of the level chest");
        int mostPoints = Math.Max(level, chest.UnlockedValue + PointsForNextLevelChest(chest));
        chest.MigrateTotalValue(StoredValue.Within(chest.TotalValue, 0, mostPoints, "points of the level chest"));
    }

    internal static void CloseReadyLevelChests(Chest chest)
    {
        bool isFirstChest = chest is { TotalValue: < 2 } or { TotalValue: 2, UnlockedValue: 1 };
        chest.UnlockRequired = isFirstChest ? 1 : PointsForNextLevelChest(chest);

        // The point with which a new profile starts is no chest.
        while (chest is { TotalValue: >= 2, CanUnlock: true })
            CloseLevelChest(chest);
    }
}
