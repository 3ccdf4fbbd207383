using Vantrel.Game.Core.Messages;
using Vantrel.Game.Shop.Cards;

namespace Vantrel.Game.Shop;

/// <summary>The card at that place of that list was bought or has run out.</summary>
public sealed record BundleTimeoutMessage(ShopListView List, int Index) : UIMessage<BundleTimeoutMessage>
{
    /// <summary>The same place, counted from 1.</summary>
    public int ShopIndex => Index + 1;

    public static BundleTimeoutMessage CreateInstance(ShopListView list, int index) => new(list, index);
}
