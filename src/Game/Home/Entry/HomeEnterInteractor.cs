/*
 * Passes the entry request on to the presenter, keeping no state.
 */
namespace Vantrel.Game.Home.Entry;

public sealed class HomeEnterInteractor(IHomeEnterPresenter presenter) : IHomeEnterInteractor
{
    public void Enter() => presenter.OnEnter();
}
