/*
 * Passes the call to congratulate on to the interactor whose step unlocks the home screen's
 * controls.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Closing;

public sealed class CongratulationInteractiveController
    : SingleScopeController<ICongratulationInteractiveInteractor>, ICongratulationController
{
    public void Congratulate() => Requester.Congratulate();
}
