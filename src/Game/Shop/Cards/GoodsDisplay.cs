using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>
/// Shows a line of goods in a node. The picture goes into the image of the child "Icon", or of the node itself if it has no such
/// child. The count goes into the child "Amount".
/// </summary>
internal static class GoodsDisplay
{
    public static void ShowGoods(this Node slot, Goods goods, Sprite? icon = null)
    {
        (slot.Find("Icon") ?? slot).Require<Image>().Sprite = icon ?? BundleManager.Default.GetBigGoodsIconAdapted(goods);
        slot.Find("Amount")!.Require<Text>().Value = goods.GetDisplayCount();
    }

    /// <summary>Without a tag, the plate under the text is hidden.</summary>
    public static void ShowTag(this Text? tagText, string tag)
    {
        tagText?.Node.Parent?.SetActive(tag.Length > 0);
        tagText?.Value = tag;
    }
}
