/*
 * Entry points for linking the queues and for starting further automatic plans.
 */
namespace Vantrel.Game.Home.Celebrations.Planning;

public interface ICongratulationPlayQueueInteractor
{
    void Play();

    bool AutomaticQueueIsPlayable();

    void AdvanceAutomaticQueue();
}
