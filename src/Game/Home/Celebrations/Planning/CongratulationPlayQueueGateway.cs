/*
 * Keeps three plan queues and two waiting flags in memory, shared by everything that holds this
 * gateway. The automatic queue starts one plan per Play call, while the other two run their plans
 * one after the other by priority.
 */
namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>Holds the three queues of one visit to the home screen.</summary>
public sealed class CongratulationPlayQueueGateway : ICongratulationPlayQueueGateway
{
    private readonly PlanQueue _awaitQueue = new();
    private readonly SeparatePlanQueue _automaticQueue = new();
    private readonly PlanQueue _endingQueue = new();
    /// <summary>
    /// Both flags only go from false to true, so a new visit needs a new instance.
    /// </summary>
    private bool _isAutomaticQueueMarkedWaiting;
    private bool _isAwaitQueueMarkedWaiting;

    public IPlanQueue GetAutomaticQueue() => _automaticQueue;

    public IPlanQueue GetAwaitQueue() => _awaitQueue;

    public IPlanQueue GetEndingQueue() => _endingQueue;

    public void MarkAutomaticQueueWaiting() => _isAutomaticQueueMarkedWaiting = true;

    public bool IsAutomaticQueueMarkedWaiting() => _isAutomaticQueueMarkedWaiting;

    public void MarkAwaitQueueWaiting() => _isAwaitQueueMarkedWaiting = true;

    public bool IsAwaitQueueMarkedWaiting() => _isAwaitQueueMarkedWaiting;
}
