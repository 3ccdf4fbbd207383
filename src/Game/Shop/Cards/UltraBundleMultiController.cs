using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The large card of a pack with any number of goods.</summary>
public sealed class UltraBundleMultiController : UltraCard
{
    public required Node GoodsParent { get; init; }

    /// <summary>Has the children "Icon" and "Amount", and a ground that follows the card's state.</summary>
    public required Template GoodsItem { get; init; }
    public required Image IconImage { get; init; }

    protected override void Bind(Bundle bundle)
    {
        base.Bind(bundle);
        Array.ForEach(GoodsParent.Children, earlier => earlier.Destroy());
        foreach (var goods in bundle.Products)
        {
            var item = GoodsItem.Instantiate(GoodsParent);
            item.ShowGoods(goods, Catalogue.GetGoodsIcon(goods.Things));
            RootStateImage.AddSynchronizedEvents(item.Require<StateImage>().OnStateChanged);
        }
        IconImage.Sprite = Catalogue.GetBoxSkin(bundle.ProductId) ?? IconImage.Sprite;
    }
}
