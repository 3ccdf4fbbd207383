using Vantrel.Game.Home.Celebrations.Planning;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>The controller of a step that ends on a signal of its timeline.</summary>
public abstract class CongratulationController<T> : SingleScopeController<T>, ICongratulationController
    where T : class, ICongratulationInteractor
{
    public void Congratulate() => Requester.Congratulate();

    public void OnCompleteSignalReceive() => Requester.Complete();
}
