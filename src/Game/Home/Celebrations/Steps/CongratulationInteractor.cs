using Vantrel.Game.Home.Celebrations.Planning;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>One step of the celebrations: it decides whether it is needed, plans itself and is started by its queue.</summary>
public abstract class CongratulationInteractor(ICongratulationPlayQueueGateway playQueueGateway) : ICongratulationInteractor
{
    private Plan? _plan;
    private bool _isCompleted;

    public bool IsRunning => _plan is { IsExecuted: true } && !_isCompleted;

    protected ICongratulationPlayQueueGateway PlayQueueGateway => playQueueGateway;

    public void Congratulate()
    {
        if (NeedCongratulations())
            PlanningCongratulations(_plan = CreteCongratulationPlan());
    }

    private Plan CreteCongratulationPlan() => new() { Priority = GetPlanPriority(), PlanAction = OnPlanExecute };

    /// <summary>Ends the step. Note the order: the next step is started first, and only then does this one clean up.</summary>
    public void Complete()
    {
        if (_plan is not { IsExecuted: true })
            return;

        _isCompleted = true;
        _plan.Complete();
        OnPlanComplete();
    }

    protected abstract bool NeedCongratulations();

    protected abstract void PlanningCongratulations(Plan plan);

    protected abstract int GetPlanPriority();

    protected abstract void OnPlanExecute();

    protected virtual void OnPlanComplete() { }
}
