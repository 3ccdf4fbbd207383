/*
 * Takes the interactor's decision to play and passes it towards the view.
 */
namespace Vantrel.Game.Home.Entry.PlayButtons;

public interface IPlayButtonEnterPresenter
{
    void Play();
}
