using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>
/// Asks every step to plan, and then plays what was planned: first what plays by itself, then what waits for the player, then the end.
/// </summary>
public sealed class CongratulationPlayQueueController : SingleScopeController<ICongratulationPlayQueueInteractor>
{
    private List<ICongratulationController> _controllers = [];

    /// <summary>The nodes of the steps' controllers. Their order matters: a step's queue depends on those that planned before it.</summary>
    public List<Node> Congratulations { get; set; } = [];

    protected override void OnCreate() =>
        _controllers = [.. Congratulations.Select(node => node.Get<ICongratulationController>()).OfType<ICongratulationController>()];

    /// <summary>A step that fails as it plans is left out, for the last one must come: it unlocks the home screen.</summary>
    public void Congratulate()
    {
        foreach (var controller in _controllers)
            Log.Guard(controller.Congratulate);
        Play().Detach();
    }

    private async Task Play()
    {
        Requester.Play();
        await Wait.NextFrame(Token);
        while (Requester.AutomaticQueueIsPlayable())
            Requester.AdvanceAutomaticQueue();
    }

    public void Test() => Congratulate();
}

/// <summary>The scene's side of one step.</summary>
public interface ICongratulationController
{
    void Congratulate();
}

public interface ICongratulationPlayQueueInteractor
{
    void Play();

    bool AutomaticQueueIsPlayable();

    void AdvanceAutomaticQueue();
}

public sealed class CongratulationPlayQueueInteractor(ICongratulationPlayQueueGateway gateway) : ICongratulationPlayQueueInteractor
{
    public void Play()
    {
        gateway.GetAutomaticQueue().Link(gateway.GetAwaitQueue());
        gateway.GetAwaitQueue().Link(gateway.GetEndingQueue());
        AdvanceAutomaticQueue();
    }

    public bool AutomaticQueueIsPlayable() => !gateway.GetAutomaticQueue().IsEmpty;

    public void AdvanceAutomaticQueue() => gateway.GetAutomaticQueue().Play();
}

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
