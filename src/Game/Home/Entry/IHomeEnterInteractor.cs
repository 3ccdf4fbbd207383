/*
 * Lets the controller request the entry without knowing the presenter.
 */
namespace Vantrel.Game.Home.Entry;

public interface IHomeEnterInteractor
{
    void Enter();
}
