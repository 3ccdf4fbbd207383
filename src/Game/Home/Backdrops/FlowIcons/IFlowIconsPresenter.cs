/*
 * Receives the address of the pattern to show, and the order to play.
 */
namespace Vantrel.Game.Home.Backdrops.FlowIcons;

public interface IFlowIconsPresenter
{
    void SetIcons(string uri);

    void Play();
}
