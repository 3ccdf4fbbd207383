namespace Vantrel.Game.Home.Celebrations.Planning;

public interface ICongratulationPlayQueueGateway
{
    /// <summary>What plays by itself, side by side: bars that fill.</summary>
    IPlanQueue GetAutomaticQueue();

    /// <summary>What waits for the player, one at a time: chests, packs and dialogs.</summary>
    IPlanQueue GetAwaitQueue();

    IPlanQueue GetEndingQueue();

    void MarkAutomaticQueueWaiting();

    bool IsAutomaticQueueMarkedWaiting();

    void MarkAwaitQueueWaiting();

    bool IsAwaitQueueMarkedWaiting();
}

/// <summary>Holds the three queues of one visit to the home screen.</summary>
public sealed class CongratulationPlayQueueGateway : ICongratulationPlayQueueGateway
{
    private readonly PlanQueue _awaitQueue = new();
    private readonly SeparatePlanQueue _automaticQueue = new();
    private readonly PlanQueue _endingQueue = new();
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
