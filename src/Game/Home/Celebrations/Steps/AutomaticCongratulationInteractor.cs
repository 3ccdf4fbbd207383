using Vantrel.Game.Home.Celebrations.Planning;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>A step that plays by itself, beside the others of its kind.</summary>
public abstract class AutomaticCongratulationInteractor(ICongratulationPlayQueueGateway queues)
    : SingleQueueCongratulationInteractor(queues)
{
    protected sealed override IPlanQueue SelectPlanQueue()
    {
        if (NeedAwait())
            PlayQueueGateway.MarkAutomaticQueueWaiting();
        return PlayQueueGateway.GetAutomaticQueue();
    }

    /// <summary>Whether the steps that need the player must wait for this one.</summary>
    protected abstract bool NeedAwait();
}
