using Vantrel.Game.Ads;
using Vantrel.Game.Core.Messages;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Core.Widgets;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;
using Vantrel.Game.Home.Records;

namespace Vantrel.Game.Home.Celebrations.Rewards;

/// <summary>
/// A chest that the player taps open, may double by an ad, and claims. What it holds was granted at the win:
/// this view grants only the bonus, and the flights of the claim only show what the player got.
/// </summary>
public abstract class ChestOpenRewardView : ObserverView<ChestOpenCongratulationPresentation>
{
    private const int StandInGold = 20;
    private const float ButtonsBelowChest = 272;
    private const float BottomMargin = 180 + 240;

    private bool _isClaimed;
    private bool _isAdLoading;

    public CongratulationAnimation StartAnimation { get; set; } = null!;

    /// <summary>The opening without a bonus.</summary>
    public CongratulationAnimation OpenClaimAnimation { get; set; } = null!;

    public CongratulationAnimation OpenAnimation { get; set; } = null!;

    public CongratulationAnimation DismissAnimation { get; set; } = null!;

    public Button ClickButton { get; set; } = null!;

    /// <summary>Covers the ad button while an ad is asked for.</summary>
    public Node AdLoading { get; set; } = null!;

    public Toast Toast { get; set; } = null!;

    public Text BonusLeftText { get; set; } = null!;

    public Text AdBonusLeftText { get; set; } = null!;

    public ChestRewardSlots Slots { get; set; } = null!;

    public Node AdButton { get; set; } = null!;

    public Node ClaimButton { get; set; } = null!;

    /// <summary>The plain text button that claims the rewards while the bonus is still on offer.</summary>
    public Node ClaimText { get; set; } = null!;

    public Node ChestParent { get; set; } = null!;

    public Node BottomParent { get; set; } = null!;

    protected int BonusRewardsLeft { get; set; }

    protected List<ChestItem> ChestItems { get; set; } = [ChestItem.CreateGold(StandInGold)];

    private ChestTracking Tracking => field ??= new(GetChestName());

    protected abstract string GetChestName();

    protected override void OnStart()
    {
        OnQuery();
        StartAnimation.Play();
        ClickButton.Interactable = false;
        Slots.InitData(ChestItems);
        Tracking.Opened();
    }

    protected virtual void OnQuery() => BonusRewardsLeft = 1;

    public void ShowJumpAnimation()
    {
        ClickButton.Interactable = true;
        AdapterChestLayout();
    }

    private void AdapterChestLayout()
    {
        var y = ChestParent.Rect().AnchoredPosition.Y - ScreenAdapterUtils.GetScaledHeight(0.1f * Screen.Height) - ButtonsBelowChest;
        var limit = ScreenAdapterUtils.GetScaledHeight(Screen.Height) - BottomMargin;
        var bottom = BottomParent.Rect();
        bottom.AnchoredPosition = bottom.AnchoredPosition with { Y = Math.Abs(y) > limit ? -limit : y };
    }

    public void OnTapClick()
    {
        Tracking.Tapped();
        ClickButton.Interactable = false;
        StartAnimation.Stop();
        (BonusRewardsLeft > 0 ? OpenAnimation : OpenClaimAnimation).Play();
        if (BonusRewardsLeft <= 0)
            ClaimText.Parent!.GetOrAdd<Group>().Alpha = 0;
    }

    public void OnChestOpenShow() => ChestOpenShow.CreateInstance(GetChestName() == StarsChestOpenRewardView.ChestName).Publish();

    public void ShowPropOpenAnimation()
    {
        Log.Info(nameof(ShowPropOpenAnimation));
        Slots.Debut(ChestItems);
    }

    public async Task OnBonusRewardClick()
    {
        if (_isClaimed || _isAdLoading)
            return;

        Log.Info(nameof(OnBonusRewardClick));
        if (BonusRewardsLeft <= 0)
            return;

        Tracking.BonusClicked();
        var result = await WatchAd();
        if (IsDestroyed)
            return;

        if (result == Advertiser.RewardResult.Complete)
            BonusRewards();
        else if (result != Advertiser.RewardResult.CancelByUser)
            Toast.ShowToast();
    }

    private async Task<Advertiser.RewardResult> WatchAd()
    {
        Log.Info("isAdLoading ChestOpen 开始请求激励");
        var result = await Advertiser.Instance.RewardCheckAsync(
            GetTrackAdScene(), loading => AdLoading.SetActive(_isAdLoading = loading));
        Log.Info($"isAdLoading ChestOpen 激励结果返回{result}");
        return result;
    }

    private string GetTrackAdScene() => Tracking.AdScene;

    private void BonusRewards()
    {
        LoadReward();
        BonusLeftText.Value = AdBonusLeftText.Value = $"{--BonusRewardsLeft} left";
        if (BonusRewardsLeft > 0)
            return;

        AdButton.SetActive(false);
        ClaimText.SetActive(false);
        ClaimButton.SetActive(true);
    }

    private void LoadReward()
    {
        foreach (var (name, count) in ChestItems)
        {
            new AddPropMessage(name, count, IsReward: true, GetChestName()).Publish();
            Tracking.BonusGranted(name, count);
            Slots.Add(name, count);
        }
    }

    public void OnClaimClick()
    {
        // The flag is read first, because cancelling ends WatchAd at once, which clears it.
        var wasAdLoading = _isAdLoading;
        CancelAd();
        Log.Info($"isAdLoading ChestOpen OnClaimClick={wasAdLoading}");
        if (wasAdLoading || _isClaimed)
            return;

        Tracking.Claimed();
        _isClaimed = true;
        DismissAnimation.Play();
        foreach (var (name, total, slot) in Slots.Totals)
            slot.FlyAway(name, total);
    }

    /// <summary>A hook that the dismiss timeline calls. It does nothing here.</summary>
    public virtual void OnDismissed() { }

    public static void CancelAd() => Advertiser.Instance.CancelRewardAd();

    protected override void OnDestroy()
    {
        // Only the view's own request is cancelled. The view lives on for seconds after the claim,
        // and by then another screen may have requested an ad.
        if (_isAdLoading)
            CancelAd();
    }
}
