using Vantrel.Game.Core.Aspects;
using Vantrel.Game.Core.Audio;
using Vantrel.Game.Core.Widgets.Boosters;
using Vantrel.Game.Events.Race.Logics;
using Vantrel.Game.Screens.Chests;
using Vantrel.Game.Tracking;

namespace Vantrel.Game.Events.Race.Screens;

/// <summary>The prize of a finished race. Once it has flown to the counters, the next race is offered.</summary>
public sealed class MagicRaceReward : BonusChestView
{
    private readonly RewardTotals _totals = new();

    /// <summary>One for each reward of the place, in their order.</summary>
    public required IReadOnlyList<RewardItem> RewardItems { get; set; }

    protected override string LogName => nameof(MagicRaceReward);

    protected override void OnEnterQuery()
    {
        Sounder.Play("MagicRaceReward");
        foreach (var ((item, value), slot) in Rewards.Zip(RewardItems))
        {
            _totals.AddFinalReward(item, value);
            _totals.SetRewardItem(slot, item, value);
        }
    }

    [Audio("Boo"), SendEvent("mr_bonus_open")]
    public void OnOpenClick() => Aspect.Run(this, OnOpen);

    protected override Tween DebutRewards() => RewardTotals.Debut(RewardItems.Take(Rewards.Length));

    [Audio("Boo"), SendEvent("mr_bonus_bonus_click")]
    public void OnBonusRewardsClick() => Aspect.Run(this, () => EarnBonusAsync().Detach());

    protected override void ShowBonus(IEnumerable<(string Item, int Value)> bonus) => _totals.AddBonus(bonus);

    [Audio("Boo"), SendEvent("mr_bonus_claim")]
    public void OnClaimClick() => Aspect.Run(this, Claim);

    [Audio("Boo"), SendEvent("mr_bonus_claim_close")]
    public void OnCloseClick() => Aspect.Run(this, Claim);

    private void Claim()
    {
        if (CancelAd() || IsClaimed)
            return;
        IsClaimed = true;
        DisableInteract();
        Router.Back();
        OfferAfter(_totals.SendToCounters(RewardItems[0])).Detach();
    }

    /// <summary>Offers the next race once the rewards have landed. The wait is not tied to this view, which is gone by then.</summary>
    private async Task OfferAfter(Task flights)
    {
        await flights;
        Router.Push(MagicRaceRoutes.Offer(MagicRaceRoutes.FromCelebration, MagicRaceOpen.CongratulationsDescription, Route.Query));
    }
}
