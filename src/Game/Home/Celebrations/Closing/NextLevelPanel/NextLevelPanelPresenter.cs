/*
 * Sets the delay and the flag, then announces them together, because the setters alone notify
 * nobody.
 */
namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

public sealed class NextLevelPanelPresenter(NextLevelPanelPresentation presentation) : INextLevelPanelPresenter
{
    private const float Pause = 0.4f;

    public void Show()
    {
        presentation.Delay = Pause;
        presentation.Active = true;
        presentation.Update();
    }
}
