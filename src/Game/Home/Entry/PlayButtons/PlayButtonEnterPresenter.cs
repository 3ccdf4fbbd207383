/*
 * Raises the Play flag, on which the subscribed view starts its timeline.
 */
namespace Vantrel.Game.Home.Entry.PlayButtons;

public sealed class PlayButtonEnterPresenter(PlayButtonEnterPresentation presentation) : IPlayButtonEnterPresenter
{
    public void Play() => presentation.Play.Value = true;
}
