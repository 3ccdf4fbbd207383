/*
 * Fills a large card with the icons and amounts of a bundle's two goods, in the bundle's order,
 * after UltraCard has bound the rest.
 */
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The large card of exactly two goods. Dialogs embed it too.</summary>
public sealed class UltraBundleController : UltraCard
{
    public required Image FirstGoodsIcon { get; init; }
    public required Text FirstGoodsAmount { get; init; }
    public required Image SecondGoodsIcon { get; init; }
    public required Text SecondGoodsAmount { get; init; }

    protected override void Bind(Bundle bundle)
    {
        // Checked before the base binds, so one or three goods throw before this method changes
        // any field; BindBundle has by then set Bundle and the button text.
        if (bundle.Products is not [var first, var second])
            throw new ArgumentException($"The bundle {bundle} needs exactly two goods for this card.");
        base.Bind(bundle);
        FirstGoodsIcon.Sprite = Catalogue.GetBigGoodsIconAdapted(first);
        FirstGoodsAmount.Value = first.GetDisplayCount();
        SecondGoodsIcon.Sprite = Catalogue.GetBigGoodsIconAdapted(second);
        SecondGoodsAmount.Value = second.GetDisplayCount();
    }
}
