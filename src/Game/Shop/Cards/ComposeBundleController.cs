using Vantrel.Game.Core.Routing;
using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The card of the dialog that offers a pack at the start of the game.</summary>
public sealed class ComposeBundleController : BasicBundleController
{
    public const int FewestGoods = 2;

    public required Text TitleText { get; init; }
    public required Text TimerText { get; init; }
    public required Node GoodsParent { get; init; }
    public required Text PreferentialRateText { get; init; }

    /// <summary>The layouts for two goods, three goods and so on, each with one child for every line.</summary>
    public required Template[] ComposePrefabs { get; init; }

    protected override void OnCreate() => BundlePurchaseEvent += static _ => Router.Current.Back();

    protected override void Bind(Bundle bundle)
    {
        var layout = ComposePrefabs.ElementAtOrDefault(bundle.Products.Count - FewestGoods)
            ?? throw new ArgumentException("Wrong size of bundle products.");
        if (bundle.IsComeback)
            Scene = "return_pack_pv";
        TitleText.Value = bundle.LocalizedName;
        PreferentialRateText.Value = bundle.RateText;
        StartTimer(TimerText);
        Array.ForEach(GoodsParent.Children, earlier => earlier.Destroy());
        foreach (var (slot, goods) in layout.Instantiate(GoodsParent).Children.Zip(bundle.Products))
            slot.ShowGoods(goods);
    }

    protected override void OnBundleOutOfLimitedTime() => TimerText.Value = "00:00";
}
