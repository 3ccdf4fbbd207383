namespace Vantrel.Game.Home.Entry;

public interface IHomeEnterInteractor
{
    void Enter();
}

public sealed class HomeEnterInteractor(IHomeEnterPresenter presenter) : IHomeEnterInteractor
{
    public void Enter() => presenter.OnEnter();
}
