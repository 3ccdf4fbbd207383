namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>Plays one plan after the other by rising priority; among equals the first to come is first.</summary>
public sealed class PlanQueue : LinkedPlanQueue
{
    private Plan? _rootPlan;

    /// <summary>Plays as soon as the first plan comes.</summary>
    public bool AutoPlay { get; set; }

    public override bool IsEmpty => _rootPlan == null;

    public override void Enqueue(Plan plan)
    {
        if (_rootPlan == null)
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
        if (_rootPlan == null)
            Complete();
        else
            _rootPlan.ExecuteThen(Complete);
    }
}
