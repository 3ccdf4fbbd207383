using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Closing.NextLevelPanel;

/// <summary>Raises its event a moment after the panel was asked for.</summary>
public sealed class NextLevelPanelView : ObserverView<NextLevelPanelPresentation>
{
    public GameEvent ShowEvent { get; } = new();

    protected override void OnPresentationNext(NextLevelPanelPresentation presentation)
    {
        if (presentation.Active)
            this.After(presentation.Delay, ShowEvent.Invoke);
    }
}
