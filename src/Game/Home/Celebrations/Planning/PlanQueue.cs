namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>Plans that are played together, in a way that depends on the kind of queue.</summary>
public interface IPlanQueue
{
    bool IsEmpty { get; }

    bool IsCompleted { get; }

    void Enqueue(Plan plan);

    void Play();

    /// <summary>The given queue is played inside the call that completes this one.</summary>
    void Link(IPlanQueue queue);
}

public static class PlanQueueExtensions
{
    public static Plan CreateLinkPlan(this IPlanQueue queue) => new() { PlanAction = queue.Play };
}

/// <summary>What all kinds of queue share: their end, and the queue that follows it.</summary>
public abstract class LinkedPlanQueue : IPlanQueue
{
    private Plan? _linkPlan;

    public abstract bool IsEmpty { get; }

    public bool IsCompleted { get; private set; }

    public bool IsLinked => _linkPlan is not null;

    public abstract void Enqueue(Plan plan);

    public abstract void Play();

    public void Link(IPlanQueue queue) => _linkPlan = queue.CreateLinkPlan();

    protected void Complete()
    {
        IsCompleted = true;
        _linkPlan?.Execute();
    }
}

/// <summary>Plays one plan after the other by rising priority; among equals the first to come is first.</summary>
public sealed class PlanQueue : LinkedPlanQueue
{
    private Plan? _rootPlan;

    /// <summary>Plays as soon as the first plan comes.</summary>
    public bool AutoPlay { get; set; }

    public override bool IsEmpty => _rootPlan is null;

    public override void Enqueue(Plan plan)
    {
        if (_rootPlan is null)
        {
            _rootPlan = plan;
            if (AutoPlay)
                Play();
        }
        else if (plan.CompareTo(_rootPlan) < 0)
        {
            plan.NextPlan = _rootPlan;
            _rootPlan = plan;
        }
        else
        {
            _rootPlan.GetClosestHighPriorityPlan(plan.Priority).InsertAfter(plan);
        }
    }

    public override void Play()
    {
        if (_rootPlan is null)
            Complete();
        else
            _rootPlan.ExecuteThen(Complete);
    }
}

/// <summary>Starts all its plans at once, and completes with the last of them. Nothing in the game uses it.</summary>
public sealed class ParallelPlanQueue : LinkedPlanQueue
{
    private readonly Queue<Plan> _planQueue = [];
    private int _planCount;

    public override bool IsEmpty => _planQueue.Count == 0;

    public override void Enqueue(Plan plan) => _planQueue.Enqueue(plan);

    public override void Play()
    {
        _planCount = _planQueue.Count;
        if (IsEmpty)
            Complete();

        foreach (var plan in _planQueue)
            plan.ExecuteThen(OnPlanComplete);
    }

    private void OnPlanComplete()
    {
        if (--_planCount == 0)
            Complete();
    }
}

/// <summary>Starts one more plan at each <see cref="Play"/>, in the order of their coming. Those started run side by side.</summary>
public sealed class SeparatePlanQueue : LinkedPlanQueue
{
    private readonly Queue<Plan> _planQueue = [];
    private int _executedPlanCount;

    public override bool IsEmpty => _planQueue.Count == 0;

    public override void Enqueue(Plan plan) => _planQueue.Enqueue(plan);

    public override void Play()
    {
        if (IsCompleted)
            throw new InvalidOperationException("Can't play a completed queue");

        if (IsEmpty)
        {
            Complete();
            return;
        }

        _executedPlanCount++;
        _planQueue.Dequeue().ExecuteThen(OnPlanComplete);
    }

    private void OnPlanComplete()
    {
        if (--_executedPlanCount == 0 && IsEmpty)
            Complete();
    }
}
