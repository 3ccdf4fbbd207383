namespace Vantrel.Game.Home.Celebrations.Planning;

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
