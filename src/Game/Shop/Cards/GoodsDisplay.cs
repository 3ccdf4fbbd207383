using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>Writes a line of goods into a node: its picture is the image on it or on its child "Icon", its count the child "Amount".</summary>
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
