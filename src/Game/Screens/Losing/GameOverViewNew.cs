using Vantrel.Framework.Sdks;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Channels;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Lives;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Screens.Playing;
using Vantrel.Game.Shop;
using Vantrel.Game.Shop.Cards;
using Vantrel.Game.Shop.Catalogue;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Losing;

/// <summary>The revive screen. Its fee grows with each revive, and its X tells what would be lost before it lets the player go.</summary>
public sealed class GameOverViewNew : ReviveView
{
    public const string ReceiveSceneDefault = "revive", ReceiveSceneHat = LossTips.HatStep, ReceiveSceneStar = LossTips.StarStep;
    public const string StoreScene = "revive_mall_pv";

    private int _fee;
    private bool _isClaimed;

    /// <summary>What the screen says at first; the first loss tip pushes it out.</summary>
    public required Node TextTip { get; set; }

    /// <summary>A revive after a full bar adds no time, so its screen tells how much there is to play on.</summary>
    public Text? TimeLeftText { get; set; }

    /// <summary>Holds the loss tips.</summary>
    public required Node ContentTip { get; set; }

    public required LossTips Tips { get; set; }

    public required Text ReviveGoldText { get; set; }

    public required Node StarColumn { get; set; }

    /// <summary>Where the stars stand while the level's layout switch is off.</summary>
    public required Node StarPlaceholderColum { get; set; }

    public required BoolReactiveChannel GameUiBoolChannel { get; set; }

    public required BundleList BundleList { get; set; }

    public required BundleList BundleListForExp10GroupBC { get; set; }

    public required BasicBundleController BundleController { get; set; }

    private EventParameter CurrentScene => ("scene", Tips.Step ?? ReceiveSceneDefault);

    protected override void OnCreate()
    {
        BundleController.BundlePurchaseEvent += card => card.Node.Destroy();
        FoundLivePack();
    }

    private void FoundLivePack() => BundleController.OfferFirstOf(BundleList);

    protected override void OnStart()
    {
        base.OnStart();
        SetStarPosition();
    }

    private void SetStarPosition()
    {
        if (!GameUiBoolChannel.Value)
            StarColumn.Position = StarPlaceholderColum.Position;
    }

    public override async Task OnRouteEnterAsync()
    {
        await base.OnRouteEnterAsync();
        QueryFrom(isEnter: true);
    }

    private void QueryFrom(bool isEnter)
    {
        var scene = Play.IsTimeOut ? TrackerScene.ReviveOutOfTime : TrackerScene.ReviveOutOfBox;
        if (isEnter)
            TrackerDataTool.Instance.UpdateTrackScene(scene);
        else
            TrackerDataTool.Instance.RemoveTrackScene(scene);
    }

    protected override void OnEnterQuery()
    {
        base.OnEnterQuery();
        Tips.Stars = Play.Stars;
        TimeLeftText?.Value = $"Time left: {MainGameView.FormatTime(Play.SecondsLeft)}";
        ReviveGoldText.Value = $"{_fee = ReviveFee.GetGoldFromReviveCount(Play.ReviveCount)}";
    }

    /// <summary>Runs before the command that takes the fee, so it only reports the click and handles a lack of gold.</summary>
    [Audio("Boo")]
    public void OnReviveForGoldClick() => Aspect.Run(this, () =>
    {
        Tracker.SendEvent("revive_dialog_coin_click", Play.LevelId, CurrentScene);
        if (Store.Player.Gold.Count.Value >= _fee)
            return;
        SendPoorEvent();
        if (PurchaseClient.FetchedSuccess)
            GoStore();
        else
            GoldToast.ShowToast();
    });

    private void GoStore() =>
        GoldSpending.GoStore(Router, StoreScene, LocalGroupUtils.IsExp10GroupBC() ? BundleListForExp10GroupBC : BundleList);

    protected override void OnGoldPaid()
    {
        GoldSpending.Show(_fee, SceneForGetPropsAndGold.revive, "revive");
        SendSuccess("coin");
    }

    [Audio("Boo")]
    public void OnReviveClick() => Aspect.Run(this, () =>
    {
        if (_isClaimed)
            return;
        Tracker.SendEvent("revive_dialog_ad_click", Play.LevelId, CurrentScene);
        ReviveForAdAsync().Detach();
    });

    protected override void Revive()
    {
        base.Revive();
        SendSuccess("ad");
    }

    private void SendSuccess(string from) =>
        Tracker.SendEvent("revive_success", Tracker.CurrentLevelId, ("from", from), ("which", GetReviveSuccessWhich()));

    private string GetReviveSuccessWhich() => Play.IsTimeOut ? "time_out" : "box_out";

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        if (CancelAd())
            return;
        _isClaimed = !Tips.NeedRetain();

        // ShouldCostPower is called for its side effect: if lives are unlimited when the fail screen opens, the retry is free.
        if (_isClaimed)
            GiveUp(afterwards: () => PowerManager.Instance.ShouldCostPower());
        else
            ShowLoseTips();
    });

    private void ShowLoseTips()
    {
        if (Tips.Step is null)
            LossTips.SwitchTip(TextTip, ContentTip);
        ContentTip.SetActive(true);
        Tips.ShowLoseTips();
        LockCloseForWarning();
        Tracker.SendEvent(Tips.Step == ReceiveSceneHat ? "revive_dialog_retain_hat_pv" : "revive_dialog_retain_star_pv", Play.LevelId);
    }

    public override Task OnRouteLeaveAsync()
    {
        QueryFrom(isEnter: false);
        return base.OnRouteLeaveAsync();
    }
}
