/*
 * Describes a chest's content as a list of named items with counts, with a shortcut for gold
 * coins.
 */
namespace Vantrel.Game.Home.Records.Entities;

public sealed record ChestItem(string ItemName, int Count)
{
    public static ChestItem CreateGold(int value) => new(Core.State.ItemNames.GoldCoins, value);
}

/// <summary>What a chest holds.</summary>
public sealed record ChestReward(List<ChestItem> ChestItems);
