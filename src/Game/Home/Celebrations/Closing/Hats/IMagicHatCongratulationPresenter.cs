/*
 * Lets the wizard hat step open its instructions without knowing the router.
 */
namespace Vantrel.Game.Home.Celebrations.Closing.Hats;

public interface IMagicHatCongratulationPresenter
{
    void Show();
}
