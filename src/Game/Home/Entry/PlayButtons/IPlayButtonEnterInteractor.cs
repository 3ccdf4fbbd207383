/*
 * Receives the controller's signal and decides whether the entry plays.
 */
namespace Vantrel.Game.Home.Entry.PlayButtons;

public interface IPlayButtonEnterInteractor
{
    void Enter();
}
