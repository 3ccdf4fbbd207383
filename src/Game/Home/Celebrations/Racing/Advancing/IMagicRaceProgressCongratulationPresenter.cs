/*
 * Output side of the progress step: set the amount, congratulate, then close.
 */
namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public interface IMagicRaceProgressCongratulationPresenter
{
    void SetAddProgress(int levels);

    void Congratulate();

    void Close();
}
