using Vantrel.Framework.Analytics.Records;
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Lives;
using Vantrel.Game.Screens.Leaving;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Losing;

/// <summary>The revive screen. Its fee grows with each revive, and its X tells what would be lost before it lets the player go.</summary>
public sealed class GameOverViewNew : ReviveView
{
    private const string ReceiveSceneDefault = "revive";

    private int _fee;
    private bool _isClaimed;

    /// <summary>What the screen says at first; the first loss tip pushes it out.</summary>
    public required Node TextTip { get; set; }

    /// <summary>Holds the loss tips.</summary>
    public required Node ContentTip { get; set; }

    public required LossTips Tips { get; set; }

    public required Text ReviveGoldText { get; set; }

    private EventParameter CurrentScene => ("scene", Tips.Step ?? ReceiveSceneDefault);

    private TrackerScene TrackedScene => Play.IsTimeOut ? TrackerScene.ReviveOutOfTime : TrackerScene.ReviveOutOfBox;

    public override async Task OnRouteEnterAsync()
    {
        await base.OnRouteEnterAsync();
        TrackerDataTool.Instance.UpdateTrackScene(TrackedScene);
    }

    protected override void OnEnterQuery()
    {
        base.OnEnterQuery();
        Tips.Stars = Play.Stars;
        ReviveGoldText.Value = $"{_fee = ReviveFee.GetGoldFromReviveCount(Play.ReviveCount)}";
    }

    /// <summary>It runs before the command takes the fee, and only has to deal with too little gold.</summary>
    [Audio("Boo")]
    public void OnReviveForGoldClick() => Aspect.Run(this, () =>
    {
        Tracker.SendEvent("revive_dialog_coin_click", Play.LevelId, CurrentScene);
        if (Store.Player.Gold.Count.Value >= _fee)
            return;
        SendPoorEvent();

        // INTERIM: open the store when the products are fetched.
        GoldToast.ShowToast();
    });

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
        Tracker.SendEvent("revive_success", Tracker.CurrentLevelId, ("from", from), ("which", Play.IsTimeOut ? "time_out" : "box_out"));

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        if (CancelAd())
            return;
        _isClaimed = !Tips.NeedRetain();

        // Asking after the fail screen has opened latches the free retry while lives are unlimited.
        if (_isClaimed)
            GiveUp(afterwards: () => PowerManager.Instance.ShouldCostPower());
        else
            ShowLoseTips();
    });

    private void ShowLoseTips()
    {
        if (Tips.Step == null)
        {
            ContentTip.SetActive(true);
            Tips.ShowNext();
            LossTips.SwitchTip(TextTip, ContentTip);
        }
        else
        {
            Tips.ShowStartTipFromHat();
        }

        Tracker.SendEvent(Tips.Step == LossTips.HatStep ? "revive_dialog_retain_hat_pv" : "revive_dialog_retain_star_pv", Play.LevelId);
    }

    public override Task OnRouteLeaveAsync()
    {
        TrackerDataTool.Instance.RemoveTrackScene(TrackedScene);
        return base.OnRouteLeaveAsync();
    }
}
