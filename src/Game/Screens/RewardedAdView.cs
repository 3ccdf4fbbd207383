using Vantrel.Game.Core.Views;
using Vantrel.Game.Core.Widgets;
using static Vantrel.Game.Ads.Advertiser;

namespace Vantrel.Game.Screens;

/// <summary>A dialog with a button that plays a rewarded ad.</summary>
public abstract class RewardedAdView : PanelView
{
    /// <summary>Shown while the ad is requested. Only the dialog's way out lies above it.</summary>
    public Node AdLoading { get; set; } = null!;

    /// <summary>Shown when the ad has brought no reward.</summary>
    public Toast AdToast { get; set; } = null!;

    protected bool IsAdLoading { get; private set; }

    /// <summary>The dialog's name in the log.</summary>
    protected abstract string LogName { get; }

    /// <summary>Null when the dialog is gone by the time of the answer.</summary>
    protected async Task<RewardResult?> WatchAdAsync(string adScene)
    {
        AdLoading.SetActive(IsAdLoading = true);
        Log.Info($"isAdLoading {LogName} 开始请求激励");
        try
        {
            var result = await Instance.RewardCheckAsync(adScene);
            Log.Info($"isAdLoading {LogName} 激励结果返回{result}");
            if (this.Alive() && result is RewardResult.NotComplete or RewardResult.NoCache)
                AdToast.ShowToast();
            return this.Alive() ? result : null;
        }
        finally
        {
            AdLoading.SetActive(IsAdLoading = false);
        }
    }

    /// <summary>Gives up a waiting request. True when there was one: that tap then does nothing else.</summary>
    protected bool CancelAd()
    {
        // The request is answered inside the cancelling call, which clears the flag.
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
