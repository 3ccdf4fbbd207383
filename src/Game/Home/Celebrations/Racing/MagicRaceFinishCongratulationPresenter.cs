/*
 * Declares the finish presenter contract beside its implementation, which pushes the race progress
 * route on the current router.
 */
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Home.Celebrations.Racing;

public interface IMagicRaceFinishCongratulationPresenter
{
    void Show();
}

public sealed class MagicRaceFinishCongratulationPresenter : IMagicRaceFinishCongratulationPresenter
{
    public void Show() => Router.Current.Push("/Progress/MagicRace/Progress");
}
