/*
 * Opens the race standings by pushing their route on the current router.
 */
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Home.Celebrations.Racing.Finishing;

public sealed class MagicRaceFinishCongratulationPresenter : IMagicRaceFinishCongratulationPresenter
{
    public void Show() => Router.Current.Push("/Progress/MagicRace/Progress");
}
