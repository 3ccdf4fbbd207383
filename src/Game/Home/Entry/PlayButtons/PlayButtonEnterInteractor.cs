namespace Vantrel.Game.Home.Entry.PlayButtons;

/// <summary>Lets the play button call for attention, unless a celebration is about to play.</summary>
public sealed class PlayButtonEnterInteractor(IPlayButtonEnterGateway gateway, IPlayButtonEnterPresenter presenter)
    : IPlayButtonEnterInteractor
{
    public void Enter()
    {
        if (gateway.GetCondition().NeedPlay)
            presenter.Play();
    }
}
