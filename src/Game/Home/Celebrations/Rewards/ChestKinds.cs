/*
 * Defines two kinds of chest through the hooks of the base view, which set the name, the bonus
 * count and the rewards taken from the presentation.
 */
using Vantrel.Game.Core.State;

namespace Vantrel.Game.Home.Celebrations.Rewards;

/// <summary>The level chest offers no ad in the first levels.</summary>
public sealed class LevelChestOpenRewardView : ChestOpenRewardView
{
    public const string ChestName = "LevelChest";

    private const int FirstLevelWithBonus = 10;

    protected override string GetChestName() => ChestName;

    /// <summary>
    /// Level 9 gives 0 and level 10 gives 1. With 0 the base view plays the opening without a
    /// bonus.
    /// </summary>
    protected override void OnQuery() => BonusRewardsLeft = ReactStore.Store.Instance.Player.MainLevel.Value >= FirstLevelWithBonus ? 1 : 0;

    /// <summary>
    /// Null rewards leave the items as they were, at first the base view's 20 gold.
    /// </summary>
    protected override void OnPresentationNext(ChestOpenCongratulationPresentation presentation) =>
        ChestItems = presentation.LevelChestRewards?.ChestItems ?? ChestItems;
}

public sealed class StarsChestOpenRewardView : ChestOpenRewardView
{
    /// <summary>
    /// OnChestOpenShow compares the chest's name with this value to recognise the star chest.
    /// </summary>
    public const string ChestName = "StarChest";

    protected override string GetChestName() => ChestName;

    protected override void OnPresentationNext(ChestOpenCongratulationPresentation presentation) =>
        ChestItems = presentation.StarChestReward?.ChestItems ?? ChestItems;
}
