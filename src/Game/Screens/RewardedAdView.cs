using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using static Vantrel.Game.Ads.Advertiser;

namespace Vantrel.Game.Screens;

/// <summary>A dialog with a button that plays a rewarded ad.</summary>
public abstract class RewardedAdView : PanelView
{
    /// <summary>Covers the dialog while the ad is requested. Only the control that closes the dialog lies above it.</summary>
    public Node AdLoading { get; set; } = null!;

    /// <summary>Shown when the ad has brought no reward.</summary>
    public Toast AdToast { get; set; } = null!;

    protected bool IsAdLoading { get; private set; }

    /// <summary>The dialog's name in the log.</summary>
    protected abstract string LogName { get; }

    /// <summary>Plays the ad and returns its result, or null if the dialog has been destroyed in the meantime.</summary>
    protected async Task<RewardResult?> WatchAdAsync(string adScene)
    {
        Log.Info($"isAdLoading {LogName} 开始请求激励");
        var result = await Instance.RewardCheckAsync(adScene, loading => AdLoading.SetActive(IsAdLoading = loading));
        Log.Info($"isAdLoading {LogName} 激励结果返回{result}");
        if (this.Alive() && result is RewardResult.NotComplete or RewardResult.NoCache)
            AdToast.ShowToast();
        return this.Alive() ? result : null;
    }

    /// <summary>Cancels an ad that is still being requested. Returns true if there was one, so that the tap can stop at that.</summary>
    protected bool CancelAd()
    {
        // The flag is read first, because cancelling ends WatchAdAsync at once, which clears it.
        var wasLoading = IsAdLoading;
        Instance.CancelRewardAd();
        Log.Info($"isAdLoading {LogName} OnCloseClick={wasLoading}");
        return wasLoading;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        AdToast.OnDestroy();
        if (IsAdLoading)
            Instance.CancelRewardAd();
    }
}
