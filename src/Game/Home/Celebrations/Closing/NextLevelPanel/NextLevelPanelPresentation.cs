/*
 * Carries a request for the panel to the view, which raises its event after Delay, and only if
 * Active is true.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

public sealed class NextLevelPanelPresentation : ObservablePresentation<NextLevelPanelPresentation>
{
    public bool Active { get; set; }

    public float Delay { get; set; }

    protected override NextLevelPanelPresentation Presentation => this;
}
