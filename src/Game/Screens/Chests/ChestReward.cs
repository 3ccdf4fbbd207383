/*
 * Ties the clicks on a chest's dialog to its slots, which keep both the shown rewards and their
 * totals. Entering fills the slots, ShowBonus adds to the same totals, and OnClaim sends them off.
 * Claiming and closing end alike in OnClaim and differ only in the event that they report first.
 */
using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Screens.Chests;

/// <summary>Opens a full star or level chest, and flies its rewards to their counters. Nothing in the game uses it.</summary>
public sealed class ChestReward : BonusChestView
{
    public required RewardSlots Slots { get; set; }

    protected override string LogName => nameof(ChestReward);

    private string EventPrefix => ChestName switch
    {
        "LevelChest" => "level_chest",
        "StarChest" => "star_chest",
        _ => ChestName ?? "",
    };

    protected override void OnEnterQuery()
    {
        Sounder.Play("ChestPop");
        Log.Info($"number : {Tweens.Kill(BoxRadiateLight.Node)}");
        OnQuery();
    }

    private void OnQuery()
    {
        // Fill has to run first, since LoadAnotherReward reads the reward count and the items
        // already shown to decide whether the bonus needs a third slot.
        Slots.Fill(Rewards);
        Slots.LoadAnotherReward(GetBonusRewards());
    }

    /// <summary>
    /// One button serves both states: it opens a closed chest and claims an opened one.
    /// </summary>
    [Audio("Boo")]
    public void OnConfirmClick() => Aspect.Run(this, IsOpened ? OnClaim : OnOpen);

    [Audio("Boo")]
    public void OnOpenClick() => Aspect.Run(this, () =>
    {
        TrackChestOpen();
        OnOpen();
    });

    protected override Tween DebutRewards() => Slots.Debut();

    [Audio("Boo")]
    public void OnBonusRewardsClick() => Aspect.Run(this, () =>
    {
        TrackBonusClick();
        EarnBonusAsync().Detach();
    });

    protected override void ShowBonus(IEnumerable<(string Item, int Value)> bonus) => Slots.AddBonus(bonus);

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
        // Confirm, claim and close can all lead here, so the flag lets the totals fly to their
        // counters only once.
        if (IsClaimed)
            return;
        CancelAd();
        IsClaimed = true;
        Router.Back();
        Slots.SendToCounters();
    }

    private void TrackChestOpen() => Tracker.SendEvent(GetTrackAdScene());

    private void TrackChestClaim() => Tracker.SendEvent(EventPrefix + "_claim");

    private void TrackBonusClick() => Tracker.SendEvent(EventPrefix + "_bonus_click");

    private void TrackClaimClose() => Tracker.SendEvent(EventPrefix + "_claim_close");
}
