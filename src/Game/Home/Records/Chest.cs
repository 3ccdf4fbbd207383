using Vantrel.Game.Core.State;

namespace Vantrel.Game.Home.Records;

/// <summary>The progress toward a chest that has not been opened yet, and how much of it came last.</summary>
public sealed record Chest(int Progress, int UnlockRequired, int AddedProgress)
{
    /// <summary>The chests that are ready.</summary>
    public int Count => CountAt(Progress);

    /// <summary>The chests that the last <paramref name="value"/> of the progress has filled.</summary>
    public int CalculateNewChestCountByReduceProgress(int value) => Count - CountAt(Progress - value);

    /// <summary>How far the next chest was before the last <paramref name="value"/> came.</summary>
    public int CalculateOverflowValueByReduceProgress(int value) =>
        UnlockRequired == 0 ? Progress - value : (Progress - value) % UnlockRequired;

    private int CountAt(int progress) => UnlockRequired == 0 ? 0 : progress / UnlockRequired;
}

public sealed record ChestItem(string ItemName, int Count)
{
    public static ChestItem CreateGold(int value) => new(ItemNames.GoldCoins, value);
}

/// <summary>What a chest holds.</summary>
public sealed record ChestReward(List<ChestItem> ChestItems);

/// <summary>The stars collected toward a star chest. Nothing in the game uses it.</summary>
public sealed class PlayerStars
{
    public int Amount { get; set; }

    public int UnlockRequired { get; set; }

    public int Count { get; set; }

    public void Add(int count) => Amount += count;
}
