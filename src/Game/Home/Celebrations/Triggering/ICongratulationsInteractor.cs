/*
 * Contract for celebrating the last game record at most once.
 */
namespace Vantrel.Game.Home.Celebrations.Triggering;

public interface ICongratulationsInteractor
{
    void Trigger();

    /// <summary>
    /// True once the last game record has been triggered.
    /// </summary>
    bool IsTriggered();
}
