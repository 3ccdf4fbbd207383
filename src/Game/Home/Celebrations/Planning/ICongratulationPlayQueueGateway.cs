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
