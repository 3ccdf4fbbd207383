/*
 * Plays a chest animation when its value in the presentation is set. The level chest and the stars
 * chest are handled independently, and both subscriptions end together when the combined result is
 * disposed.
 */
using R3;
using Vantrel.Game.Home.Celebrations.Steps;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationView : UIView<NewChestCongratulationPresentation>
{
    public required CongratulationAnimation LevelChestAnimation { get; init; }

    public required CongratulationAnimation StarsChestAnimation { get; init; }

    protected override IDisposable OnSubscribe(NewChestCongratulationPresentation presentation) => Disposable.Combine(
        presentation.LevelChest.WhenSet(LevelChestAnimation.Play),
        presentation.StarsChest.WhenSet(StarsChestAnimation.Play));
}
