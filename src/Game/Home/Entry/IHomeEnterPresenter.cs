/*
 * Lets the interactor start the entry without knowing the presentation.
 */
namespace Vantrel.Game.Home.Entry;

public interface IHomeEnterPresenter
{
    void OnEnter();
}
