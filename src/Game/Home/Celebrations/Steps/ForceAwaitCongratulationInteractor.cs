using Vantrel.Game.Home.Celebrations.Planning;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>A step that needs the player and never runs beside another.</summary>
public abstract class ForceAwaitCongratulationInteractor(ICongratulationPlayQueueGateway queues)
    : SingleQueueCongratulationInteractor(queues)
{
    protected sealed override IPlanQueue SelectPlanQueue()
    {
        PlayQueueGateway.MarkAwaitQueueWaiting();
        return PlayQueueGateway.GetAwaitQueue();
    }
}
