using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Filling;

/// <summary>Writes the tip and plays the timeline that fills the ring.</summary>
public abstract class FillView<T> : ObserverView<T> where T : FillPresentation<T>, new()
{
    public required ChestAnimation CongratulationAnimation { get; init; }

    public required Text TipText { get; init; }

    protected override void OnPresentationNext(T presentation)
    {
        TipText.Value = presentation.Tip;
        (CongratulationAnimation.StartProgress, CongratulationAnimation.EndProgress) = (presentation.StartProgress, presentation.EndProgress);
        (CongratulationAnimation.StartCount, CongratulationAnimation.EndCount) = (presentation.StartCount, presentation.EndCount);
        CongratulationAnimation.Play();
    }

    /// <summary>Plays with empty values, for a look.</summary>
    public void Test() => OnPresentationNext(new T());
}
