/*
 * Gives gold for ads: a click plays a rewarded ad, and a completed one starts the purchase of the
 * card's bundle and adds to the day's count. BundleFilters decides whether the button or the
 * countdown shows, and the badge gives the daily maximum less that count.
 */
using Vantrel.Game.Ads;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Shop.Cards;

/// <summary>Gold for watching a rewarded ad to its end.</summary>
public sealed class ADBundleController : DailyGiftController
{
    public required Text BadgeText { get; init; }
    public required Toast AdToast { get; init; }
    public required Node AdLoading { get; init; }

    protected override bool IsAvailable => BundleFilters.IsRewardGoldEnable;

    protected override void OnCreate() => BundlePurchaseEvent += OnRewardSuccess;

    private void OnRewardSuccess(BasicBundleController card)
    {
        // The event comes only after the success dialog has closed, and the card may be destroyed
        // by then.
        if (this.Alive())
            ShowButtonOrTimer();
    }

    protected override void OnBundleOutOfLimitedTime() => ShowButtonOrTimer();

    protected override void ShowButtonOrTimer()
    {
        base.ShowButtonOrTimer();
        BadgeText.Value = $"{BundleFilters.GetMaxVideoFreeCount() - BundleStorage.GetVideoFreeCount()}";
    }

    public void ExecuteFree()
    {
        if (BundleManager.AdLoading)
            return;
        Tracker.SendEvent("gold_ad_click", Tracker.CurrentLevelId);
        if (IsAvailable)
            WatchAd().Detach();
        else
            OnBundleOutOfLimitedTime();
    }

    private async Task WatchAd()
    {
        var day = Clock.DayNumber;
        // The callback also sets the shared AdLoading flag, which makes the buy buttons of other
        // cards refuse clicks meanwhile.
        var result = await Advertiser.Instance.RewardCheckAsync(
            "resource_gain", loading => AdLoading.SetActive(BundleManager.AdLoading = loading));
        if (result == Advertiser.RewardResult.Complete)
        {
            // This overload skips the AdLoading check of the one without a parameter. It runs even
            // if the card is gone, so a completed ad still counts.
            StartPurchase(Bundle);

            // An ad that began before midnight was the old day's, and leaves the new day its own.
            if (Clock.DayNumber == day)
                BundleStorage.IncrementVideoFreeCount();
        }
        else if (this.Alive())
        {
            AdToast.ShowToast();
        }
    }

    protected override void OnDestroy() => AdToast.OnDestroy();
}
