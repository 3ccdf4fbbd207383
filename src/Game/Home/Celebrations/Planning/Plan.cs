namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>One step of a celebration, and a link in a chain of them.</summary>
public sealed class Plan : IComparable<Plan>
{
    public bool IsExecuted { get; private set; }

    /// <summary>In a priority chain, lower plays earlier.</summary>
    public int Priority { get; init; }

    public Plan? NextPlan { get; set; }

    public Action? PlanAction { get; init; }

    public void Execute()
    {
        if (IsExecuted)
            throw new InvalidOperationException("Execute executed plan is invalid");

        IsExecuted = true;
        PlanAction?.Invoke();
    }

    public void Complete() => NextPlan?.Execute();

    public void InsertAfter(Plan plan)
    {
        plan.NextPlan = NextPlan;
        NextPlan = plan;
    }

    public IEnumerable<Plan> AsEnumerable()
    {
        for (var plan = this; plan is not null; plan = plan.NextPlan)
            yield return plan;
    }

    public Plan GetLastPlan() => AsEnumerable().Last();

    /// <summary>The plan after which one of that priority belongs.</summary>
    public Plan GetClosestHighPriorityPlan(int priority) =>
        AsEnumerable().First(plan => plan.NextPlan is null || plan.NextPlan.Priority > priority);

    /// <summary>Executes the chain from here, and runs the action when its last plan has completed.</summary>
    public void ExecuteThen(Action completed)
    {
        GetLastPlan().InsertAfter(new Plan { PlanAction = completed });
        Execute();
    }

    public int CompareTo(Plan? other) => other is null ? 1 : Priority.CompareTo(other.Priority);
}
