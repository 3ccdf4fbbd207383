/*
 * Starts the entry by setting IsPlaying, which HomeEnterView watches.
 */
namespace Vantrel.Game.Home.Entry;

public sealed class HomeEnterPresenter(HomeEnterPresentation presentation) : IHomeEnterPresenter
{
    public void OnEnter() => presentation.IsPlaying.Value = true;
}
