using R3;
using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.PackProgress;

/// <summary>
/// Grows the pack bar to its value while the home screen comes in.
/// It writes the bar in every frame for as long as it is enabled.
/// </summary>
public sealed class PackProgressFillView : UIView<PackProgressPresentation>
{
    private float _progress;

    public required ProgressBar ProgressBar { get; init; }

    /// <summary>The share of its value that the bar shows.</summary>
    public float FillAmount { get; set; }

    protected override IDisposable OnSubscribe(PackProgressPresentation presentation) =>
        presentation.Progress.Subscribe(progress => _progress = progress);

    protected override void OnUpdate() => ProgressBar.Progress = Numbers.Clamp01(_progress) * Numbers.Clamp01(FillAmount);

    /// <summary>Leaves the bar at its value, for the celebrations to fill on from.</summary>
    public void Finish()
    {
        FillAmount = 1;
        OnUpdate();
        Enabled = false;
    }
}
