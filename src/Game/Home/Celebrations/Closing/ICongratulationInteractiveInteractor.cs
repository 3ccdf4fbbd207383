using Vantrel.Game.Home.Celebrations.Steps;

namespace Vantrel.Game.Home.Celebrations.Closing;

public interface ICongratulationInteractiveInteractor : ICongratulationInteractor
{
    /// <summary>Locks the home screen until this step runs.</summary>
    void Disable();
}
