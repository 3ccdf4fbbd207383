using System.Globalization;
using Vantrel.Game.Core.State;
using Vantrel.Game.Model.Inventory;
using Vantrel.Game.Model.Profile;

namespace Vantrel.Game.Shop.Catalogue;

/// <summary>What a bundle can hold. Unlimited lives are counted in minutes.</summary>
public enum Things { Gold, SlotSpace, Magnifier, Mixer, UFO, Timer, UnlimitedPower, RemoveAds }

/// <summary>One line of a bundle.</summary>
public sealed class Goods(Things things, int amount)
{
    private const int MinutesPerHour = 60;

    public Things Things => things;
    public int Amount { get; private set; } = amount;

    public void UpdateAmount(int newAmount) => Amount = newAmount;

    public string GetDisplayCount() =>
        things != Things.UnlimitedPower ? things.GetGoodPrefix() + Amount
        : Amount <= MinutesPerHour ? $"{Amount}m"
        : ((float)Amount / MinutesPerHour).ToString(CultureInfo.InvariantCulture) + "h";
}

/// <summary>What holds for each kind of goods.</summary>
public static class ThingsExtension
{
    public static bool IsProps(this Things things) => things is >= Things.SlotSpace and <= Things.Timer;

    public static string GetGoodPrefix(this Things things) => things.IsProps() ? "x" : "";

    /// <summary>The prop's name among the player's items. Null for what is no prop.</summary>
    public static string? ItemName(this Things things) => things switch
    {
        Things.SlotSpace => ItemNames.BoxAdder,
        Things.Magnifier => ItemNames.Magnifier,
        Things.Mixer => ItemNames.Agitator,
        Things.UFO => ItemNames.Magnet,
        Things.Timer => ItemNames.Stopwatch,
        _ => null,
    };

    /// <summary>The first level that is played with it.</summary>
    public static int UnlockLevel(this Things things) => things.ItemName() is { } item ? Items.RewardItemDictionary[item] : 1;

    /// <summary>What one of them is worth in gold. The removal of ads has no such worth.</summary>
    public static int GoldValue(this Things things) => things switch
    {
        Things.Gold => 1,
        Things.UnlimitedPower => 5,
        _ => PriceList.GetPrice(things.ItemName()),
    };
}
