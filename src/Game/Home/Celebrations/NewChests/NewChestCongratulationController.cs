/*
 * Passes the start of the new chest step, and each timeline's signal that it has finished, on to
 * the interactor through Requester.
 */
using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.NewChests;

public sealed class NewChestCongratulationController : SingleScopeController<INewChestCongratulationInteractor>, ICongratulationController
{
    public void Congratulate() => Requester.Congratulate();

    /// <summary>Each chest's timeline calls this once.</summary>
    public void OnCompleteSignalReceive() => Requester.StepComplete();
}
