using Vantrel.Game.Home.Celebrations.Planning;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>A step that plays when all else is over.</summary>
public abstract class EndingCongratulationInteractor(ICongratulationPlayQueueGateway queues) : SingleQueueCongratulationInteractor(queues)
{
    protected sealed override IPlanQueue SelectPlanQueue() => PlayQueueGateway.GetEndingQueue();
}
