/*
 * Passes a request for the next level's panel to whoever observes the presentation, together with
 * the pause to keep before it.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Closing;

public interface INextLevelPanelPresenter
{
    void Show();
}

public sealed class NextLevelPanelPresenter(NextLevelPanelPresentation presentation) : INextLevelPanelPresenter
{
    private const float Pause = 0.4f;

    public void Show()
    {
        (presentation.Delay, presentation.Active) = (Pause, true);
        // Must follow the assignment, as observers read both values when notified and plain
        // setters announce nothing.
        presentation.Update();
    }
}

public sealed class NextLevelPanelPresentation : ObservablePresentation<NextLevelPanelPresentation>
{
    public bool Active { get; set; }

    public float Delay { get; set; }

    protected override NextLevelPanelPresentation Presentation => this;
}
