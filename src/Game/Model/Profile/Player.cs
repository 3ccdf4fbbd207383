using Vantrel.Framework.Analytics;
using Vantrel.Game.Core;
using Vantrel.Game.Core.Records;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Layers;
using Vantrel.Game.Model.Rules;

namespace Vantrel.Game.Model.Profile;

/// <summary>
/// The saved profile of the player. It never writes itself: whoever changes it commits the store.
/// The stored members' names and their order are the format of the file.
/// </summary>
public sealed class Player : IStoredRecord
{
    public const int HighestWizardHatLevel = 3;

    private const int HistoryLength = 10;

    /// <summary>Nobody plays this far. It keeps a level from a damaged file well away from overflowing.</summary>
    private const int HighestLevel = 1_000_000;

    [Stored("nickName")] public string NickName { get; set; } = Faker.NumberedName();
    [Stored("mainGameLevel")] public int MainGameLevel { get; private set; }
    [Stored("currentMainLevelAttempts")] public int CurrentMainLevelAttempts { get; private set; }
    [Stored("currentMainLevelFailTimes")] public int CurrentMainLevelFailTimes { get; private set; }

    /// <summary>One point for each level reached.</summary>
    [Stored("levelChest")] public Chest LevelChest { get; private set; } = new();

    /// <summary>Every star ever collected.</summary>
    [Stored("starChest")] public Chest StarChest { get; private set; } = new() { UnlockRequired = ChestRules.Stars };

    /// <summary>The stars that count towards the next star chest.</summary>
    [Stored("starChestProgress")] public Chest StarChestProgress { get; private set; } = new() { UnlockRequired = ChestRules.Stars };

    [Stored("packChest")] public Chest PackChest { get; private set; } = new() { UnlockRequired = ChestRules.LevelsPerPack };

    // Both are indexed by the position in the item table.
    [Stored("items")] private int[] OwnedCounts { get; set; } = new int[ItemTable.Count];
    [Stored("freeitems")] private int[] FreeCounts { get; set; } = new int[ItemTable.Count];

    [Stored("packIds")] private List<int> Packs { get; set; } = [-1];
    [Stored("lastFewAveragePairMatchTime")] private List<float> MatchTimes { get; set; } = [];
    [Stored("lastFewGameResults")] private List<int> Results { get; set; } = [];
    [Stored("maxCombo")] public int MaxCombo { get; private set; }
    [Stored("fastestAveragePairMatchTime")] public float FastestAveragePairMatchTime { get; private set; } = -1;
    [Stored("wizardHatLevel")] public int WizardHatLevel { get; private set; }
    [Stored("wizardHatStreak")] public int WizardHatStreak { get; private set; }
    [Stored("mainLevelLayer")] public string? MainLevelLayer { get; private set; }
    [Stored("winStreak")] public int WinStreak { get; set; }

    /// <summary>Gold from chests that is granted, and waits for <see cref="BookChestGold"/> to count it among the items.</summary>
    [Stored("unSavedGoldCount")] public int UnSavedGoldCount { get; set; }

    [Stored("lastStarChestLevel")] public int LastStarChestLevel { get; set; }
    [Stored("migrateData48")] private bool AreStarsConverted { get; set; }

    /// <summary>Absent until the first payment.</summary>
    [Stored("receipts")] public Receipts? Receipts { get; set; }

    /// <summary>
    /// The size that the star chest had when it was filled, which may be less than that of the next one. It is null unless a full
    /// chest waits to be opened.
    /// </summary>
    [Stored("filledStarChestSize")] public int? FilledStarChestSize { get; set; }

    /// <summary>The latest prize of a race that was paid; absent before the first.</summary>
    [Stored("racePrize")] public RacePrize? RacePrize { get; set; }

    /// <summary>What a full chest holds, from its drawing until it is closed. See <see cref="ChestRules"/>.</summary>
    public ChestRewardData? StarChestRewardData { get; set; }

    /// <inheritdoc cref="StarChestRewardData"/>
    public ChestRewardData? LevelChestRewardData { get; set; }

    public IReadOnlyList<int> PackIds => Packs;

    /// <summary>The average seconds for a set in the last levels won, newest first.</summary>
    public IReadOnlyList<float> LastFewAveragePairMatchTime => MatchTimes;

    /// <summary>The result codes of the last levels played, newest first.</summary>
    public IReadOnlyList<int> LastFewGameResults => Results;

    private static ItemData ItemTable => Database.Resolve<ItemData>();

    public void AddMainGameLevel()
    {
        MainGameLevel = Math.Min(MainGameLevel + 1, HighestLevel);
        CurrentMainLevelFailTimes = CurrentMainLevelAttempts = 0;
        LevelChest.AddTotalValue(1, removeLastValue: false);
        PackChest.AddTotalValue(1, removeLastValue: false);
    }

    /// <summary>For the debug tools: attempts, chests and the hat stay as they are.</summary>
    public void OverwriteMainGameLevel(int level) => MainGameLevel = level;

    public void RecordMainGamePlay() => CurrentMainLevelAttempts++;

    public void RecordGameResult(int gameResult)
    {
        if (gameResult is GameResults.TimeOut or GameResults.OutOfBox)
        {
            ClearWizardHatLevel();
            CurrentMainLevelFailTimes++;
        }

        Remember(Results, gameResult);
    }

    private static void Remember<T>(List<T> history, T newest)
    {
        if (history.Count >= HistoryLength)
            history.RemoveAt(history.Count - 1);
        history.Insert(0, newest);
    }

    public void RecordAveragePairMatchTime(float time)
    {
        Remember(MatchTimes, time);
        RecordFastestAveragePairMatchTime(time);
    }

    public void RecordFastestAveragePairMatchTime(float time) =>
        FastestAveragePairMatchTime = Math.Clamp(time, 0, FastestAveragePairMatchTime > 0 ? FastestAveragePairMatchTime : float.MaxValue);

    /// <summary>Tells whether the combo is a new record.</summary>
    public bool RecordMaxCombo(int combo)
    {
        if (combo <= MaxCombo)
            return false;

        MaxCombo = combo;
        return true;
    }

    public void AddStar(int value) => StarChest.AddTotalValue(value, removeLastValue: false);

    public void AddStarProgress(int value, bool removeLastValue) => StarChestProgress.AddTotalValue(value, removeLastValue);

    public void UnlockPack(int packId)
    {
        if (packId > 0)
            Packs.Add(packId);
    }

    public void AddLevelLayer() => MainLevelLayer = LevelLayer.NextLayer(MainLevelLayer);

    public void AddWizardHatLevel()
    {
        WizardHatLevel = Math.Clamp(WizardHatLevel + 1, 0, HighestWizardHatLevel);
        if (WizardHatLevel > 0)
            WizardHatStreak++;
    }

    public void ClearWizardHatLevel() => WizardHatLevel = WizardHatStreak = 0;

    /// <summary>A live view of an item's counts; null for a name that the item table lacks.</summary>
    public Item? QueryItem(string name)
    {
        var index = ItemTable.QueryItemIndex(name);
        return index < 0 ? null : new Item(ItemTable.Definitions[index], () => OwnedCounts[index], () => FreeCounts[index]);
    }

    public int QueryItemCount(string name) => OwnedCounts.ElementAtOrDefault(ItemTable.QueryItemIndex(name));

    public int QueryItemFreeCount(string name) => FreeCounts.ElementAtOrDefault(ItemTable.QueryItemIndex(name));

    public bool AddItem(string name, int count) => TrySet(OwnedCounts, name, QueryItemCount(name) + Math.Max(0, count));

    /// <summary>Counts the gold of chests among the items, and returns how much there was. A second call finds none.</summary>
    public int BookChestGold()
    {
        var gold = Math.Max(0, UnSavedGoldCount);
        AddItem(ItemNames.GoldCoins, gold);
        UnSavedGoldCount -= gold;
        return gold;
    }

    public bool AddItemFreeCount(string name, int freeCount) => TrySet(FreeCounts, name, QueryItemFreeCount(name) + Math.Max(0, freeCount));

    public void SetItemFreeCount(string name, int freeCount) => TrySet(FreeCounts, name, Math.Max(0, freeCount));

    /// <summary>
    /// Uses free copies if there are enough, else paid ones, never a mix. True means that paid copies were charged,
    /// so the result is false also when free ones were used.
    /// </summary>
    public bool ConsumeItem(string name, int count)
    {
        int free = QueryItemFreeCount(name), owned = QueryItemCount(name);
        if (free < count)
            return owned >= count && TrySet(OwnedCounts, name, owned - count);

        SetItemFreeCount(name, free - count);
        return false;
    }

    private static bool TrySet(int[] counts, string name, int count)
    {
        var index = ItemTable.QueryItemIndex(name);
        if (index >= 0)
            counts[index] = count;
        return index >= 0;
    }

    /// <summary>Brings a stored profile up to date: the file holds no chest sizes, and may be older than the item table.</summary>
    void IStoredRecord.AfterRead()
    {
        CheckLevels();
        StarChest.UnlockRequired = ChestRules.Stars;
        PackChest.UnlockRequired = ChestRules.LevelsPerPack;
        OwnedCounts = GrownToItemTable(OwnedCounts);
        FreeCounts = GrownToItemTable(FreeCounts);

        StarChestProgress.UnlockRequired = ChestRules.StarsForNextChest(LastStarChestLevel);
        if (!AreStarsConverted && ChestRules.HasOldStarScale(UserProfile.GetFirstInstallVersionCode()))
        {
            ChestRules.ConvertOldStars(StarChestProgress);
            AreStarsConverted = true;
        }

        // The reward of a chest that was ready when the game ended has been granted at the victory already.
        ChestRules.CloseReadyStarChest(this);
        ChestRules.CloseReadyLevelChests(this);
    }

    /// <summary>A missing level cannot be guessed. Throwing here has the file set aside as damaged, instead of being saved over.</summary>
    private void CheckLevels()
    {
        if (MainGameLevel < 1)
            throw new InvalidDataException($"The profile has no valid level: {MainGameLevel}.");

        MainGameLevel = StoredValue.Within(MainGameLevel, 1, HighestLevel, nameof(MainGameLevel));
        WizardHatLevel = StoredValue.Within(WizardHatLevel, 0, HighestWizardHatLevel, nameof(WizardHatLevel));
        ChestRules.CheckLevelChest(LevelChest, MainGameLevel, HighestLevel);
    }

    private static int[] GrownToItemTable(int[] counts)
    {
        if (counts.Length >= ItemTable.Count)
            return counts;

        Array.Resize(ref counts, ItemTable.Count);
        Logger.Log($"ItemData Count Update => items CopyTo new[{counts.Length}]");
        return counts;
    }
}

/// <summary>What a race has brought: its round, the player's place, and the level whose win reached the finish.</summary>
public sealed record RacePrize(
    [property: Stored("round")] int Round, [property: Stored("place")] int Place, [property: Stored("level")] int Level);
