using Vantrel.Game.Shop.Catalogue;

namespace Vantrel.Game.Shop.Cards;

/// <summary>The two ways to remove ads, side by side. The first bundle bound is the left offer, any later one the right.</summary>
public sealed class AdsPackController : BasicBundleController
{
    private long _shownSeconds;

    public required Text FirstPackTitle { get; init; }
    public required Text SecondPackTitle { get; init; }
    public required Text FirstPackButtonText { get; init; }
    public required Text SecondPackButtonText { get; init; }
    public required Text TimerText { get; init; }
    public Bundle? RightBundle { get; private set; }

    /// <summary>The ads went with the payment, but the offer's entrance stays until the purchase is complete, so it is told again.</summary>
    protected override void OnCreate() => BundlePurchaseEvent += static _ => RemoveAdsMessage.Default.Publish();

    public override void BindBundle(Bundle bundle)
    {
        if (Bundle is null)
            base.BindBundle(bundle);
        RightBundle = bundle;
        SecondPackTitle.Value = bundle.LocalizedName;
        SecondPackButtonText.Value = bundle.LocalizedPrice;
    }

    protected override void Bind(Bundle bundle)
    {
        FirstPackTitle.Value = bundle.LocalizedName;
        FirstPackButtonText.Value = bundle.LocalizedPrice;
    }

    protected override void OnUpdate()
    {
        if (AdvertiserRemover.DeltaTime is not (> 0 and var seconds) || seconds == _shownSeconds)
            return;
        _shownSeconds = seconds;
        TimerText.Value = TimeSpan.FromSeconds(seconds).ToString(@"hh\:mm\:ss");
    }

    public void PurchaseLeft() => StartPurchase();

    public void PurchaseRight() => StartPurchase(RightBundle);
}
