using Vantrel.Game.Core;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Tracking;
using Vantrel.Mediation.Facade;
using Vantrel.Mediation.Loaders;
using Vantrel.Mediation.Records;

namespace Vantrel.Game.Ads;

/// <summary>
/// The game shows all its ads through this class. It paces interstitials, turns a rewarded ad into a result and keeps the banner
/// off the home screen.
/// </summary>
public sealed class Advertiser
{
    public const string InterstitialPlacement = "27265";
    public const string RewardPlacement = "27266";
    public const string BannerPlacement = "27267";

    private const int LastLevelWithoutInterstitials = 6;
    private const float RewardLoadingSeconds = 5;

    private static readonly HostLocal<Advertiser> _instance = new(() => new Advertiser());
    private static readonly HostLocal<Func<bool>> _removalCheck = new(() => static () => false);

    private readonly InterstitialLoader _interstitialLoader = new(InterstitialPlacement, autoLoad: true);
    private readonly BannerLoader _bannerLoader = new(BannerPlacement, ADPosition.Bottom);
    private readonly RewardLoader _rewardLoader = new(RewardPlacement, autoLoad: true);
    private readonly InterstitialCooldowns _cooldowns = new();
    private ReadOnlyValue<int>? _mainLevel;
    private ICancelToken? _rewardAdCancelToken;
    private bool _isSkipCdForDebug;

    private Advertiser() { }

    /// <summary>Only <see cref="Complete"/> and <see cref="NotComplete"/> are ever reported; a cancelled ad counts as the latter.</summary>
    public enum RewardResult { Complete, NotComplete, CancelByUser, NoCache }

    public static Advertiser Instance => _instance.Value;

    private static bool IsRemovedAds => _removalCheck.Value();

    /// <summary>The check is asked before every interstitial and banner; while it answers true, neither is shown.</summary>
    public static void SetRemovalCheck(Func<bool> isRemovedAds) => _removalCheck.Value = isRemovedAds;

    public static bool IsDebugPkg() => Machine.Current.AppId.EndsWith(".inner");

    public int GetInterstitialLevelLimit() => LastLevelWithoutInterstitials;

    public int GetInterstitialCdTime() => _cooldowns.Current.Seconds;

    public Advertiser SetPlayerMainLevel(ReadOnlyValue<int> mainLevel)
    {
        _mainLevel = mainLevel;
        return this;
    }

    /// <summary>Starts the mediation, and then the loading of all three formats.</summary>
    public void Run()
    {
        var mediation = CorvaneMediation.Instance;
        mediation.SetDebugMode(mediation.TestModeOrNot());
        mediation.InitializeAsync(_ =>
        {
            _bannerLoader.Load("loading");
            _interstitialLoader.Load("loading");
            _rewardLoader.Load("loading");
        });
    }

    /// <summary>Every start of the game begins with a full cool-down. Call this once the experiment groups are known.</summary>
    public void InitInterstitialCDTimer() => _cooldowns.Init();

    /// <summary>Ends when the interstitial is over, or at once when none is due.</summary>
    public Task InterstitialCheckAsync(string scene)
    {
        if (IsRemovedAds)
            return Task.CompletedTask;
        var level = _mainLevel?.Value ?? 0;
        if (level > LastLevelWithoutInterstitials)
            return _cooldowns.Current.Admits(_isSkipCdForDebug) ? ShowInterstitialAsync(scene) : Task.CompletedTask;
        Exp12Tool.LogInfo($"InterstitialCheckAsync : _mainLevel = {level} < levelLimit = {LastLevelWithoutInterstitials} , 不满足开启插屏的关卡条件");
        return Task.CompletedTask;
    }

    private Task ShowInterstitialAsync(string scene)
    {
        var end = new Completion();
        var overlay = new AdLoadingOverlay(this);
        TrackerDataTool.Instance.UpdateTrackScene(TrackerScene.adsInter);
        Exp12Tool.LogInfo("Interstitial Trigger For Scene = " + scene);
        _interstitialLoader.Trigger(scene, result => OnInterstitialResult(result, overlay, end), overlay.PreProcessingFunc);
        return end.Wait();
    }

    private void OnInterstitialResult(InterstitialLoader.TriggerResult result, AdLoadingOverlay overlay, Completion end)
    {
        TrackerDataTool.Instance.RemoveTrackScene(TrackerScene.adsInter);
        Exp12Tool.LogInfo($"ShowInterstitialAsync : ok?{result} isAdLoadingShow:{overlay.IsShown}");
        if (overlay.IsShown)
            Exp12Tool.LogInfo("ShowInterstitialAsync :LoadingAd Start Dismiss");
        overlay.HideAdLoading();
        if (result == InterstitialLoader.TriggerResult.Failure)
        {
            end.TrySet();
            return;
        }

        Exp12Tool.Instance.AddInterstitialSuccessCount();
        OnAdWatched();
        // The receiver of this message may open the offer to remove ads, so it is the one that ends the caller's wait.
        new InterstitialCompleteMessage(end).Publish();
    }

    /// <inheritdoc cref="FullScreenLoader.HasAd"/>
    public bool HasRewardAd(string scene) => _rewardLoader.HasAd(scene);

    public Task<RewardResult> RewardCheckAsync(string scene) => ShowRewardAsync(scene, RewardLoadingSeconds);

    /// <summary>Covers the asking screen by a call with true, and uncovers it by one with false, however the ad ends.</summary>
    public async Task<RewardResult> RewardCheckAsync(string scene, Action<bool> cover)
    {
        cover(true);
        try
        {
            return await RewardCheckAsync(scene);
        }
        finally
        {
            cover(false);
        }
    }

    /// <summary>Shows a cached ad at once, or waits up to the loading time for one.</summary>
    public Task<RewardResult> ShowRewardAsync(string scene, float loadingTime)
    {
        var end = new Completion<RewardResult>();
        TrackerDataTool.Instance.UpdateTrackScene(TrackerScene.adsReward);
        _rewardAdCancelToken = _rewardLoader.TriggerWithProgress(scene, loadingTime, null, result =>
        {
            Exp12Tool.LogInfo($"ShowRewardAsync : ok?{result}");
            TrackerDataTool.Instance.RemoveTrackScene(TrackerScene.adsReward);
            // The waiting caller resumes inside TrySet and may ask for an interstitial at once, so the cool-down is started first.
            if (result == RewardLoader.TriggerResult.ShowAndRewarded)
                OnAdWatched();
            end.TrySet(ToRewardResult(result));
        });
        return end.Wait();
    }

    private static RewardResult ToRewardResult(RewardLoader.TriggerResult result) =>
        result == RewardLoader.TriggerResult.ShowAndRewarded ? RewardResult.Complete : RewardResult.NotComplete;

    private void OnAdWatched()
    {
        _cooldowns.Execute();
        new AdvertiseCompletedMessage().Publish();
    }

    /// <summary>Gives up a rewarded request that still waits for its ad.</summary>
    public void CancelRewardAd() => _rewardAdCancelToken?.Cancel();

    public void ShowBanner(string scene)
    {
        if (!IsRemovedAds && scene != "home")
            _bannerLoader.ShowBanner(scene);
    }

    public void HideBanner() => _bannerLoader.HideBanner();

    /// <summary>
    /// For whoever has hidden the banner in any scene. The home screen has none, and nothing there would hide it again.
    /// </summary>
    public void RestoreBanner() => ShowBanner(Scenes.Active?.Name == Assets.NameOf(SceneKeys.Home) ? "home" : "level");

    public void ChangSkipCdForDebug()
    {
        if (!IsDebugPkg())
            return;
        _isSkipCdForDebug = !_isSkipCdForDebug;
        Log.Info(_isSkipCdForDebug ? "已经开启插屏广告 0 CD模式" : "已经关闭插屏广告 0 CD模式");
    }
}
