/*
 * Pushes the hat's instructions as a route, with level 1 and the celebration as origin in its
 * query.
 */
using Vantrel.Game.Core.Routing;

namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

public sealed class MagicHatCongratulationPresenter : IMagicHatCongratulationPresenter
{
    public void Show() =>
        Router.Current.Push(("/Instructions/WizardHat1", Router.CreateQuery(("Level", 1), ("MagicHatFrom", "Congratulation"))));
}
