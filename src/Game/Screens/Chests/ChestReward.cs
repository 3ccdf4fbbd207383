using Vantrel.Game.Ads;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Routing;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Model.Profile;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Chests;

/// <summary>Opens a full chest, adds up to two bonuses for ads, and flies the rewards to their counters. The route's command grants them.</summary>
public sealed class ChestReward : RewardedAdView
{
    private const float BoxEnterTime = 0.3f;
    private const float IdleDelay = 0.61f;
    private const float SwapSeconds = 0.1f;
    private const int Bonuses = 2;

    private int _bonusRewardsLeft = Bonuses;
    private bool _isOpened;
    private bool _isClaimed;
    private Tween? _chestIdleTween;

    /// <summary>Its first run opens the chest in the profile, and each further one grants a bonus.</summary>
    public required ScriptableCommand BonusRewardsCommand { get; set; }

    public required RewardSlots Slots { get; set; }

    /// <summary>The X, which is there only once the chest is open.</summary>
    public required Group CloseImage { get; set; }

    public required Image ChestImage { get; set; }

    public required Image BoxRadiateLight { get; set; }

    public required Text ClaimText { get; set; }

    public required Group OpenCanvasGroup { get; set; }

    public required Group BonusRewardsCanvasGroup { get; set; }

    public required Text BonusLeftText { get; set; }

    public Text? AdBonusLeftText { get; set; }

    public required Node ClaimButton { get; set; }

    protected override string LogName => nameof(ChestReward);

    private string? ChestName => Route.Params["ChestName"];

    private bool IsKnownChest => ChestName is "LevelChest" or "StarChest";

    private string EventPrefix => IsKnownChest ? (ChestName == "LevelChest" ? "level_chest" : "star_chest") : ChestName ?? "";

    protected override void OnMock()
    {
        Route.Query.AddStringArray("RewardItem", [ItemNames.Magnet, ItemNames.Agitator, ItemNames.GoldCoins]);
        Route.Query.AddArray("RewardValue", [1, 1, Rng.Int(5, 20)]);
        OnRouteEnterAsync().Detach();
    }

    protected override void OnEnterQuery()
    {
        Sounder.Play("ChestPop");
        ClaimButton.SetActive(false);
        CloseImage.Node.SetActive(false);
        (BonusRewardsCanvasGroup.Alpha, BonusRewardsCanvasGroup.BlocksTaps) = (0, false);
        (ClaimText.Enabled, ChestImage.Alpha) = (false, 0);
        OnQuery();
    }

    private void OnQuery()
    {
        Slots.Fill(Zip("Reward"));
        Slots.LoadAnotherReward(GetBonusRewards());
    }

    private (string Item, int Value)[] Zip(string key) => [.. Route.Query.GetStringArray(key + "Item").Zip(Route.Query.GetIntArray(key + "Value"))];

    private (string Item, int Value)[] GetBonusRewards() => Zip(_bonusRewardsLeft == Bonuses ? "FirstBonus" : "SecondBonus");

    protected override Tween DoEnterAnimation()
    {
        _chestIdleTween = Animations.DoBoxIdle(ChestImage.Node).Delay(IdleDelay);
        (BoxRadiateLight.Alpha, BoxRadiateLight.Node.LocalScale) = (0, Vector3.Zero);
        Log.Info($"number : {Tweens.Kill(BoxRadiateLight.Node)}");
        Animations.DoRadiateLight(BoxRadiateLight, enterDuration: 0.2f);
        return Tweens.Sequence().Append(base.DoEnterAnimation()).Insert(BoxEnterTime, Animations.DoBoxEnter(ChestImage));
    }

    [Audio("Boo")]
    public void OnConfirmClick() => Aspect.Run(this, _isOpened ? OnClaim : OnOpen);

    [Audio("Boo")]
    public void OnOpenClick() => Aspect.Run(this, () =>
    {
        TrackChestOpen();
        OnOpen();
    });

    private void OnOpen()
    {
        if (_isOpened)
            return;
        BonusRewardsCommand.Execute();
        _isOpened = true;
        _chestIdleTween?.Kill();
        (OpenCanvasGroup.BlocksTaps, BonusRewardsCanvasGroup.BlocksTaps, ClaimText.Enabled) = (false, true, true);
        CloseImage.Node.SetActive(true);
        Tweens.Sequence()
            .Append(ChestImage.FadeTo(0, 2 * SwapSeconds)).Join(BoxRadiateLight.FadeTo(0, SwapSeconds)).Join(CloseImage.FadeTo(1, SwapSeconds).From(0))
            .Join(OpenCanvasGroup.FadeTo(0, SwapSeconds)).Join(OpenCanvasGroup.Node.ScaleTo(0, SwapSeconds))
            .Join(BonusRewardsCanvasGroup.FadeTo(1, SwapSeconds)).Join(BonusRewardsCanvasGroup.Node.ScaleTo(1, SwapSeconds))
            .Join(Slots.Debut())
            .Append(ClaimText.FadeTo(1, 0.3f).From(0))
            .Link(Node);
    }

    [Audio("Boo")]
    public void OnBonusRewardsClick() => Aspect.Run(this, () =>
    {
        TrackBonusClick();
        if (_bonusRewardsLeft > 0)
            EarnBonusAsync().Detach();
    });

    private async Task EarnBonusAsync()
    {
        if (await WatchAdAsync(GetTrackAdScene()) == Advertiser.RewardResult.Complete)
            BonusRewards();
    }

    private void BonusRewards()
    {
        BonusRewardsCommand.Execute();
        Slots.AddBonus(GetBonusRewards());
        BonusLeftText.Value = $"{--_bonusRewardsLeft} left";
        AdBonusLeftText?.Value = BonusLeftText.Value;
        if (_bonusRewardsLeft > 0)
            return;
        (BonusRewardsCanvasGroup.Alpha, BonusRewardsCanvasGroup.BlocksTaps, ClaimText.Enabled) = (0, false, false);
        ClaimButton.SetActive(true);
    }

    [Audio("Boo")]
    public void OnClaimClick() => Aspect.Run(this, () =>
    {
        TrackChestClaim();
        OnClaim();
    });

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        TrackClaimClose();
        OnClaim();
    });

    private void OnClaim()
    {
        if (_isClaimed)
            return;
        CancelAd();
        _isClaimed = true;
        Router.Back();
        Slots.SendToCounters();
    }

    private string GetTrackAdScene() => EventPrefix + (IsKnownChest ? "_open" : "_chest_open");

    private void TrackChestOpen() => Tracker.SendEvent(GetTrackAdScene());

    private void TrackChestClaim() => Tracker.SendEvent(EventPrefix + "_claim");

    private void TrackBonusClick() => Tracker.SendEvent(EventPrefix + "_bonus_click");

    private void TrackClaimClose() => Tracker.SendEvent(EventPrefix + "_claim_close");
}
