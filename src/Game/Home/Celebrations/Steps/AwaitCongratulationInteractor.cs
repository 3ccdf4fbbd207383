using Vantrel.Game.Home.Celebrations.Planning;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>
/// A step that needs the player. The first of them runs beside the automatic steps,
/// unless one of those asked to be waited for.
/// </summary>
public abstract class AwaitCongratulationInteractor(ICongratulationPlayQueueGateway queues) : SingleQueueCongratulationInteractor(queues)
{
    protected sealed override IPlanQueue SelectPlanQueue()
    {
        if (PlayQueueGateway.IsAwaitQueueMarkedWaiting())
            return PlayQueueGateway.GetAwaitQueue();
        if (!NeedAwait())
            return PlayQueueGateway.GetAutomaticQueue();

        PlayQueueGateway.MarkAwaitQueueWaiting();
        return PlayQueueGateway.IsAutomaticQueueMarkedWaiting() ? PlayQueueGateway.GetAwaitQueue() : PlayQueueGateway.GetAutomaticQueue();
    }

    /// <summary>Whether later steps of this kind must wait for this one.</summary>
    protected virtual bool NeedAwait() => true;
}
