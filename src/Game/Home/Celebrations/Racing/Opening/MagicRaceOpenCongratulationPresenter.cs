/*
 * Opens the race offer, carrying its description in the route's query so that the text travels
 * with the push.
 */
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Home.Celebrations.Racing.Opening;

public sealed class MagicRaceOpenCongratulationPresenter : IMagicRaceOpenCongratulationPresenter
{
    public void Show()
    {
        var query = Router.CreateQuery(("RaceDescription", "Beat 15 levels before others to win amazing rewards!"));
        Router.Current.Push(("/Progress/MagicRace/Open", query));
    }
}
