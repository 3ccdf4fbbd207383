/*
 * Supplies the chest reward screen with the star chest's name and items; a presentation without a
 * reward leaves the current items in place.
 */
using Vantrel.Game.Home.Celebrations.Opening;

namespace Vantrel.Game.Home.Celebrations.Rewards;

public sealed class StarsChestOpenRewardView : ChestOpenRewardView
{
    /// <summary>
    /// ChestTracking compares against this name to choose the star chest's events.
    /// </summary>
    public const string ChestName = "StarChest";

    protected override string GetChestName() => ChestName;

    protected override void OnPresentationNext(ChestOpenCongratulationPresentation presentation) =>
        ChestItems = presentation.StarChestReward?.ChestItems ?? ChestItems;
}
