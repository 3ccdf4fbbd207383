/*
 * Links the queues and plays the first, so that each queue starts the next by completing.
 */
namespace Vantrel.Game.Home.Celebrations.Planning;

/// <summary>Chains the queues, automatic before awaited before ending, and starts them.</summary>
public sealed class CongratulationPlayQueueInteractor(ICongratulationPlayQueueGateway gateway) : ICongratulationPlayQueueInteractor
{
    public void Play()
    {
        // Both links must exist before playing, because an empty queue completes inside Play and
        // runs its successor at once.
        gateway.GetAutomaticQueue().Link(gateway.GetAwaitQueue());
        gateway.GetAwaitQueue().Link(gateway.GetEndingQueue());
        AdvanceAutomaticQueue();
    }

    public bool AutomaticQueueIsPlayable() => !gateway.GetAutomaticQueue().IsEmpty;

    public void AdvanceAutomaticQueue() => gateway.GetAutomaticQueue().Play();
}
