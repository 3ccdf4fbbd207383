namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>What all kinds of queue share: their end, and the queue that follows it.</summary>
public abstract class LinkedPlanQueue : IPlanQueue
{
    private Plan? _linkPlan;

    public abstract bool IsEmpty { get; }

    public bool IsCompleted { get; private set; }

    public bool IsLinked => _linkPlan != null;

    public abstract void Enqueue(Plan plan);

    public abstract void Play();

    public void Link(IPlanQueue queue) => _linkPlan = queue.CreateLinkPlan();

    protected void Complete()
    {
        IsCompleted = true;
        _linkPlan?.Execute();
    }
}
