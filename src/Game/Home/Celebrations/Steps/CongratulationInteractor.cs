using Vantrel.Game.Home.Celebrations.Planning;

namespace Vantrel.Game.Home.Celebrations.Steps;

public interface ICongratulationInteractor
{
    /// <summary>True from the step's start until it has completed.</summary>
    bool IsRunning { get; }

    /// <summary>Plans the step, if this visit needs it.</summary>
    void Congratulate();

    /// <summary>Ends a step that is running, and does nothing otherwise.</summary>
    void Complete();
}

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

    private Plan CreteCongratulationPlan() => new() { Priority = GetPlanPriority(), PlanAction = Start };

    /// <summary>A step that fails as it starts is over at once, so that the next ones come.</summary>
    private void Start()
    {
        try
        {
            OnPlanExecute();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Complete();
        }
    }

    /// <summary>Ends the step. Note the order: the next step is started first, and only then does this one clean up.</summary>
    public void Complete()
    {
        if (!IsRunning)
            return;

        _isCompleted = true;
        _plan!.Complete();
        OnPlanComplete();
    }

    protected abstract bool NeedCongratulations();

    protected abstract void PlanningCongratulations(Plan plan);

    protected abstract int GetPlanPriority();

    protected abstract void OnPlanExecute();

    protected virtual void OnPlanComplete() { }
}

/// <summary>A step that plans into one queue.</summary>
public abstract class SingleQueueCongratulationInteractor(ICongratulationPlayQueueGateway queues) : CongratulationInteractor(queues)
{
    protected sealed override void PlanningCongratulations(Plan plan) => SelectPlanQueue().Enqueue(plan);

    protected abstract IPlanQueue SelectPlanQueue();
}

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

/// <summary>A step that plays when all else is over.</summary>
public abstract class EndingCongratulationInteractor(ICongratulationPlayQueueGateway queues) : SingleQueueCongratulationInteractor(queues)
{
    protected sealed override IPlanQueue SelectPlanQueue() => PlayQueueGateway.GetEndingQueue();
}
