/*
 * Fills the dialog's card from its bundle: title, rate, price, a line naming the prop that ran
 * out, and one slot for each of the goods. A successful purchase closes the dialog.
 */
using System.Globalization;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The card of the dialog that offers a prop which has run out.</summary>
public sealed class ChargingBundleController : BasicBundleController
{
    public required Text TitleText { get; init; }
    public required Text PreferentialRateText { get; init; }
    public required Node[] GoodsObjects { get; init; }
    public required Text TipsText { get; init; }
    public required Node CoinImg { get; init; }

    /// <summary>
    /// By now the success dialog has left the route, so this goes back from the card's own dialog.
    /// </summary>
    protected override void OnCreate() => BundlePurchaseEvent += static _ => Router.Current.Back();

    protected override void Bind(Bundle bundle)
    {
        if (bundle.Products.Count > GoodsObjects.Length)
            throw new ArgumentException("Product's size is wrong.");
        // BindBundle has already written "Coin" and the price on the button; here the picture
        // replaces the word.
        if (bundle.Currency == Currency.Coin)
        {
            CoinImg.SetActive(true);
            ButtonText?.Value = bundle.Price.ToString(CultureInfo.InvariantCulture);
        }
        TitleText.Value = bundle.LocalizedName;
        PreferentialRateText.Value = bundle.RateText;
        // Gold is skipped, so gold and a magnifier give "magnifier". With gold alone the text
        // stays as it was.
        if (bundle.Products.FirstOrDefault(goods => goods.Things != Things.Gold) is { } missed)
            TipsText.Value = $"There's no more {NameOf(missed.Things)} left.";
        // Spare slots are hidden: with three slots and two goods, the third goes.
        foreach (var (index, slot) in GoodsObjects.Index())
            slot.SetActive(index < bundle.Products.Count);
        foreach (var (slot, goods) in GoodsObjects.Zip(bundle.Products))
            slot.ShowGoods(goods);
    }

    private static string NameOf(Things things) => things switch
    {
        Things.SlotSpace => "extra slot",
        Things.Magnifier => "magnifier",
        Things.Mixer => "shuffle",
        Things.UFO => "saucer",
        Things.Timer => "stopwatch",
        Things.UnlimitedPower => "power",
        _ => throw new ArgumentOutOfRangeException(nameof(things)),
    };
}
