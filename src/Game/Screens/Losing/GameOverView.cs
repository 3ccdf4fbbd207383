/*
 * Adds a gold price and a star warning to the revive flow of ReviveView. The gold click handler
 * only deals with a lack of gold; the fee is taken in OnGoldPaid. Closing passes through
 * NeedRetain, which either shows the warning or lets the player give up.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Utilities;
using Vantrel.Game.Core.Views;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Losing;

/// <summary>The plain revive screen: a fixed fee, no offer, and one tip about the stars. Nothing in the game uses it.</summary>
public sealed class GameOverView : ReviveView
{
    /// <summary>
    /// Always asks for the price at revive count 0, whatever Play.ReviveCount says.
    /// </summary>
    public static int Fee => ReviveFee.GetGoldFromReviveCount(0);

    public required Text LoseStars { get; set; }

    public required Group LoseTips { get; set; }

    protected override void OnEnterQuery()
    {
        base.OnEnterQuery();
        LoseStars.Value = $"{Play.Stars}";
    }

    [SendEvent("revive_dialog_coin_click", "Level"), Audio("Boo")]
    public void OnReviveForGoldClick() => Aspect.Run(this, () =>
    {
        // Gold equal to the fee is enough, and nothing is deducted here.
        if (Store.Player.Gold.Count.Value >= Fee)
            return;
        SendPoorEvent();
        GoldToast.ShowToast();
    });

    protected override void OnGoldPaid() => Store.Player.Gold.Consume(Fee);

    [SendEvent("revive_dialog_ad_click", "Level"), Audio("Boo")]
    public void OnReviveClick() => Aspect.Run(this, () => ReviveForAdAsync().Detach());

    [Audio("Boo")]
    public void OnCloseClick() => Aspect.Run(this, () =>
    {
        if (NeedRetain())
            ShowLoseTips();
        else
            GiveUp();
    });

    /// <summary>
    /// The visible tip doubles as the memory of the warning: with 5 stars the first close shows it
    /// and the next gives up, with 0 stars the first close gives up.
    /// </summary>
    private bool NeedRetain() => Play.Stars > 0 && !LoseTips.Node.ActiveSelf;

    private void ShowLoseTips()
    {
        // Made transparent and zero-sized before activation, so the tip does not flash at full
        // size ahead of its entrance.
        LoseTips.Alpha = 0;
        LoseTips.Node.LocalScale = Vector3.Zero;
        LoseTips.Node.SetActive(true);
        Animations.DoJellyEnter(LoseTips.Node, LoseTips).Unscaled().Link(Node);
        LockCloseForWarning();
        Tracker.SendEvent("revive_dialog_retain_pv", Play.LevelId);
    }
}
