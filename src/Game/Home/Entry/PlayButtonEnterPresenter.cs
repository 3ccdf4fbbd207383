/*
 * Turns a play request into the presentation's Play flag, which PlayButtonEnterView watches.
 */
namespace Vantrel.Game.Home.Entry;

public interface IPlayButtonEnterPresenter
{
    void Play();
}

public sealed class PlayButtonEnterPresenter(PlayButtonEnterPresentation presentation) : IPlayButtonEnterPresenter
{
    public void Play() => presentation.Play.Value = true;
}
