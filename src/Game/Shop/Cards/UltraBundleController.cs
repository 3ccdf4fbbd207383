using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The large card of exactly two goods. Dialogs embed it too.</summary>
public sealed class UltraBundleController : UltraCard
{
    public required Node FirstGoods { get; init; }
    public required Node SecondGoods { get; init; }

    protected override void Bind(Bundle bundle)
    {
        if (bundle.Products is not [var first, var second])
            throw new ArgumentException($"The bundle {bundle} needs exactly two goods for this card.");
        base.Bind(bundle);
        FirstGoods.ShowGoods(first);
        SecondGoods.ShowGoods(second);
    }
}
