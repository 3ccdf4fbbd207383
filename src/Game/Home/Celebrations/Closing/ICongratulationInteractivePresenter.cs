/*
 * Keeps the step that locks and unlocks apart from the flag behind it.
 */
namespace Vantrel.Game.Home.Celebrations.Closing;

public interface ICongratulationInteractivePresenter
{
    void DisableOtherInteractable();

    void EnableOtherInteractable();
}
