/*
 * Fixes how a step's plan is enqueued and leaves subclasses only the choice of queue.
 */
using Vantrel.Game.Home.Celebrations.Planning;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>A step that plans into one queue.</summary>
public abstract class SingleQueueCongratulationInteractor(ICongratulationPlayQueueGateway queues) : CongratulationInteractor(queues)
{
    /// <summary>
    /// The choice may also mark a queue as waiting, so the order in which steps plan matters.
    /// </summary>
    protected sealed override void PlanningCongratulations(Plan plan) => SelectPlanQueue().Enqueue(plan);

    protected abstract IPlanQueue SelectPlanQueue();
}
