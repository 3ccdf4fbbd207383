using Vantrel.Game.Shop.Cards;

namespace Vantrel.Content.Shop.Cards;

/// <summary>The scrolling column of cards that every shop surface has.</summary>
internal static class CardList
{
    /// <summary>Leaves a gap of 24 between the outlines of two cards.</summary>
    private const float Spacing = 24 + 2 * Painting.Outline;

    private static readonly ItemView[] _cards =
    [
        new(ItemViewType.Multiple, new("MultiplePack", PackCards.BuildMultiple)),
        new(ItemViewType.Double, new("DoublePack", PackCards.BuildDouble)),
        new(ItemViewType.Single, new("SingleGoods", RowCards.BuildSingle)),
        new(ItemViewType.RemoveAdsPair, new("AdsContainer", AdsPackCard.Build)),
        new(ItemViewType.RewardVideo, new("VideoGold", RowCards.BuildVideo)),
        new(ItemViewType.FreeGold, new("DailyGold", RowCards.BuildDaily)),
    ];

    /// <summary>The list's window fills the parent, whatever its size, but for a margin.</summary>
    public static ShopListView ShopList(this Node parent, Edges margin, Edges padding, string? scene = null)
    {
        var scroll = parent.ScrollList(0, 0, CanvasMetrics.ReferenceSize.X, 0, Spacing, padding);
        scroll.Rect.Stretch(margin);
        return scroll.Node.Add(new ShopListView { ScrollView = scroll, ItemViews = _cards, Scene = scene });
    }
}
