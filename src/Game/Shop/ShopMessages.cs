using Vantrel.Game.Core.Messages;
using Vantrel.Game.Shop.Cards;

namespace Vantrel.Game.Shop;

/// <summary>A bundle's goods were granted, so the lists may be out of date.</summary>
public sealed record BundleChangeMessage : UIMessage<BundleChangeMessage>
{
    public static BundleChangeMessage Instance { get; } = new();
}

/// <summary>The card at that place of that list was bought or has run out.</summary>
public sealed record BundleTimeoutMessage(ShopListView List, int Index) : UIMessage<BundleTimeoutMessage>
{
    /// <summary>The same place, counted from 1.</summary>
    public int ShopIndex => Index + 1;

    public static BundleTimeoutMessage CreateInstance(ShopListView list, int index) => new(list, index);
}

/// <summary>Today's free gold was taken.</summary>
public sealed record DailyFreeGoldMessage : UIMessage<DailyFreeGoldMessage>
{
    public static DailyFreeGoldMessage CreateInstance() => new();
}

/// <summary>Asks the shop tab to unfold its full list.</summary>
public sealed record ExpandShopMessage : UIMessage<ExpandShopMessage>
{
    public static ExpandShopMessage Instance { get; } = new();
}

/// <summary>The offer to remove ads may have come or gone.</summary>
public sealed record RemoveAdsMessage : UIMessage<RemoveAdsMessage>
{
    public static RemoveAdsMessage Default { get; } = new();
}

/// <summary>Asks the home screen to switch to its shop tab.</summary>
public sealed record SwitchMarketMessage : UIMessage<SwitchMarketMessage>
{
    public static SwitchMarketMessage Instance { get; } = new();
}
