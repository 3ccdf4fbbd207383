/*
 * Turns requests to lock and unlock into writes of one flag, which the view binds to the home
 * screen's group.
 */
namespace Vantrel.Game.Home.Celebrations.Closing;

public sealed class CongratulationInteractivePresenter(CongratulationInteractivePresentation presentation)
    : ICongratulationInteractivePresenter
{
    public void DisableOtherInteractable() => presentation.OtherInteractable.Value = false;

    public void EnableOtherInteractable() => presentation.OtherInteractable.Value = true;
}
