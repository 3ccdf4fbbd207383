using Vantrel.Game.Core;
using Vantrel.Game.Model.Rewards;

namespace Vantrel.Game.Model.Profile;

/// <summary>How many points each chest needs, and how stored chests are brought up to date.</summary>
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
    /// where its opening was never saved, its point is not spent but counts towards that.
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

    internal static void CloseReadyStarChest(Chest chest)
    {
        if (!chest.CanUnlock) return;

        Items.IncrementStarBox();
        chest.ThrowOverFlowValue();
    }

    internal static void CloseReadyLevelChests(Chest chest)
    {
        chest.UnlockRequired = 1;
        if (chest.TotalValue < 2) return;

        do chest.UnlockRequired = PointsForNextLevelChest(chest);
        while (chest.Unlock());
    }
}
