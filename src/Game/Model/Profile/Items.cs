using Vantrel.Game.Core;
using Vantrel.Game.Tracking.Desire;
using static Vantrel.Game.Core.State.ItemNames;

namespace Vantrel.Game.Model.Profile;

/// <summary>The reward tables of chests and reward panels, and the draws from them. Granting is the caller's part.</summary>
public static class Items
{
    private const string StarBoxCountKey = "star-BoxCount";
    private const string LevelBoxCountKey = "level-BoxCount";
    private const int FirstLevelChestGold = 50;

    public record struct Reward([property: Stored("itemName")] string ItemName, [property: Stored("count")] int Count)
    {
        public static Reward CreateGold(int value) => new(GoldCoins, value);

        public override readonly string ToString() => $"ItemName: {ItemName}, Count: {Count}";
    }

    /// <summary>A row of a reward table: offered from <paramref name="UnlockLevel"/> on, with a relative chance.</summary>
    public readonly record struct Item(string Name, int Count, int UnlockLevel, int Weight);

    /// <summary>The level from which each booster is offered. It has to stand above the tables, which read it as they are made.</summary>
    public static IReadOnlyDictionary<string, int> RewardItemDictionary { get; } = new OrderedDictionary<string, int>
    {
        [BoxAdder] = UnlockLevels.BoxAdder,
        [Magnifier] = UnlockLevels.Magnifier,
        [Agitator] = UnlockLevels.Agitator,
        [Magnet] = UnlockLevels.Magnet,
        [Stopwatch] = UnlockLevels.Stopwatch,
    };

    public static IReadOnlyList<Item> RewardStarGoldItemList { get; } =
        [new(GoldCoins, 5, 0, 4), new(GoldCoins, 8, 0, 3), new(GoldCoins, 10, 0, 1)];

    public static IReadOnlyList<Item> RewardStarPropItemList { get; } = [Prop(Magnifier, 4), Prop(Agitator, 4), Prop(BoxAdder, 2)];
    public static IReadOnlyList<Item> RewardLevelGoldItemList => RewardStarGoldItemList;
    public static IReadOnlyList<Item> RewardLevelPropItemList => RewardStarPropItemList;
    public static IReadOnlyList<Item> RewardLevelBoosterItemList { get; } = [Prop(Magnet, 4), Prop(Stopwatch, 3), new(Power, 10, 1, 2)];

    public static IReadOnlyList<Item> RewardPropItemListForExp16BC { get; } =
        [Prop(Magnifier, 4), Prop(Agitator, 4), Prop(Magnet, 4), Prop(Stopwatch, 4)];

    private static int StarBoxCount => Prefs.Default.GetInt(StarBoxCountKey, 0);
    private static int LevelBoxCount => Prefs.Default.GetInt(LevelBoxCountKey, 1);

    public static void IncrementStarBox() => Prefs.Default.SetInt(StarBoxCountKey, StarBoxCount + 1);
    public static void IncrementLevelBox() => Prefs.Default.SetInt(LevelBoxCountKey, LevelBoxCount + 1);

    /// <summary>
    /// Draws the content of a chest. A negative <paramref name="count"/> stands for the stored one: the star chests handed out so far, or
    /// one more than the level chests.
    /// </summary>
    public static (Reward Reward, Item Item) RandomReward(bool isChestLevel, int level, bool isFirst, int count)
    {
        if (isFirst)
            return isChestLevel ? Gold(FirstLevelChestGold) : GetRandomResult(RewardStarGoldItemList);

        var table = isChestLevel ? LevelChestTable(count < 0 ? LevelBoxCount : count) : StarChestTable(count < 0 ? StarBoxCount : count);

        // Before the first prop is unlocked, a chest whose turn is props holds gold.
        return GetRandomResult(UnlockedAt(level, table) is { Length: > 0 } rows ? rows : RewardStarGoldItemList);
    }

    private static IReadOnlyList<Item> LevelChestTable(int count) => (Math.Max(0, count - 1) % 3) switch
    {
        0 => RewardLevelPropItemList,
        1 => RewardLevelBoosterItemList,
        _ => RewardLevelGoldItemList,
    };

    private static IReadOnlyList<Item> StarChestTable(int count) => count % 2 == 1 ? RewardStarPropItemList : RewardStarGoldItemList;

    /// <summary>The chest of the resource experiment: gold, and perhaps a prop, in the amounts that its model owes the player.</summary>
    public static List<(Reward Reward, Item Item)> RandomRewardForExp16BC(int level)
    {
        var model = Exp16DataTool.Instance;
        List<(Reward, Item)> rewards = [Gold(model.ComputeChestGold())];
        var props = UnlockedAt(level, RewardPropItemListForExp16BC);
        if (props.Length > 0 && model.ComputeChestProp() is >= 1 and var count)
        {
            var prop = GetRandomReward(props) with { Count = count };
            Exp16DataTool.LogInfo($"随机的道具道具信息: {prop.Name} - {count}");
            rewards.Add(WithReward(prop));
        }

        return rewards;
    }

    /// <summary>One to <paramref name="count"/> different boosters, led by the one that this very level unlocks.</summary>
    public static IEnumerable<Reward> RandomReward(int count, int level) => count <= 0 ? [] : BoostersAt(level)
        .Shuffled()
        .OrderBy(name => RewardItemDictionary[name] != level)
        .Take(Rng.Int(1, count))
        .Select(name => new Reward(name, 1))
        .ToArray();

    public static IEnumerable<Reward> CreateAllReward(int itemCount, int level) =>
        itemCount <= 0 ? [] : BoostersAt(level).Select(name => new Reward(name, itemCount));

    public static int GetAvailableChestCount(int level) => BoostersAt(level).Count();

    private static IEnumerable<string> BoostersAt(int level) =>
        RewardItemDictionary.Where(booster => level >= booster.Value).Select(booster => booster.Key);

    /// <summary>The booster that can be given in place of this one.</summary>
    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(itemName))]
    public static string? GetAnotherItem(string? itemName) => itemName switch
    {
        Magnet => Stopwatch,
        Stopwatch => Magnet,
        Magnifier => Agitator,
        Agitator => Magnifier,
        _ => itemName,
    };

    public static (Reward Reward, Item Item) GetRandomResult(IReadOnlyList<Item> rows) => WithReward(GetRandomReward(rows));

    public static Item GetRandomReward(IReadOnlyList<Item> rows)
    {
        var total = rows.Sum(row => row.Weight);
        if (total <= 0)
            throw new ArgumentException("There is no reward to draw.", nameof(rows));

        var ticket = Rng.Int(0, total - 1);
        return rows.First(row => (ticket -= row.Weight) < 0);
    }

    private static Item Prop(string name, int weight) => new(name, Count: 1, RewardItemDictionary[name], weight);

    private static Item[] UnlockedAt(int level, IEnumerable<Item> table) => [.. table.Where(row => level >= row.UnlockLevel)];

    private static (Reward, Item) Gold(int amount) => WithReward(new Item(GoldCoins, amount, UnlockLevel: 0, Weight: 4));

    private static (Reward, Item) WithReward(Item row) => (new Reward(row.Name, row.Count), row);
}
