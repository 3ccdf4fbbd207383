namespace Vantrel.Game.Home.Entry;

public interface IHomeEnterPresenter
{
    void OnEnter();
}

public sealed class HomeEnterPresenter(HomeEnterPresentation presentation) : IHomeEnterPresenter
{
    public void OnEnter() => presentation.IsPlaying.Value = true;
}
