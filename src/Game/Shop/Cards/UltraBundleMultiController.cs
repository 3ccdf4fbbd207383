using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The large card of a pack with any number of goods.</summary>
public sealed class UltraBundleMultiController : UltraCard
{
    public required Node GoodsParent { get; init; }
    public required Template GoodsItem { get; init; }
    public required Image IconImage { get; init; }

    protected override void Bind(Bundle bundle)
    {
        base.Bind(bundle);
        Array.ForEach(GoodsParent.Children, earlier => earlier.Destroy());
        foreach (var goods in bundle.Products)
            GoodsItem.Instantiate(GoodsParent).ShowGoods(goods, Catalogue.GetGoodsIcon(goods.Things));
        IconImage.Sprite = Catalogue.GetBoxSkin(bundle.ProductId) ?? IconImage.Sprite;
    }
}
