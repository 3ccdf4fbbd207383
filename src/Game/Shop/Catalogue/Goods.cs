using System.Globalization;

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
