using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Closing;

/// <summary>Locks the home screen's own controls while a celebration plays over them.</summary>
public sealed class CongratulationInteractiveView : UIView<CongratulationInteractivePresentation>
{
    public required Group HomeViewCanvasGroup { get; init; }

    protected override IDisposable OnSubscribe(CongratulationInteractivePresentation presentation) =>
        presentation.OtherInteractable.SubscribeToInteractable(HomeViewCanvasGroup);
}
