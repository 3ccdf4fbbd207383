/*
 * Runs plans side by side and counts their completions down to zero before the queue itself
 * completes.
 */
namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>Starts all its plans at once, and completes with the last of them.</summary>
public sealed class ParallelPlanQueue : LinkedPlanQueue
{
    private readonly Queue<Plan> _planQueue = [];
    private int _planCount;

    public override bool IsEmpty => _planQueue.Count == 0;

    public override void Enqueue(Plan plan) => _planQueue.Enqueue(plan);

    public override void Play()
    {
        // Set before any plan starts, since a plan may complete inside ExecuteThen. With three
        // plans the count goes 3, 2, 1, 0, and only the last step completes the queue.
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
