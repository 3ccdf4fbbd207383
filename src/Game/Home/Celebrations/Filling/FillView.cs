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
        CongratulationAnimation.StartProgress = presentation.StartProgress;
        CongratulationAnimation.EndProgress = presentation.EndProgress;
        CongratulationAnimation.StartCount = presentation.StartCount;
        CongratulationAnimation.EndCount = presentation.EndCount;
        CongratulationAnimation.Play();
    }

    /// <summary>Plays with empty values, to preview the animation.</summary>
    public void Test() => OnPresentationNext(new T());
}
