namespace Vantrel.Game.Home.Celebrations.Closing;

public interface ICongratulationInteractivePresenter
{
    void DisableOtherInteractable();

    void EnableOtherInteractable();
}

public sealed class CongratulationInteractivePresenter(CongratulationInteractivePresentation presentation) : ICongratulationInteractivePresenter
{
    public void DisableOtherInteractable() => presentation.OtherInteractable.Value = false;

    public void EnableOtherInteractable() => presentation.OtherInteractable.Value = true;
}
