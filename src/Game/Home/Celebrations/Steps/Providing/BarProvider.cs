using Vantrel.Game.Home.Bars;

namespace Vantrel.Game.Home.Celebrations.Steps.Providing;

/// <summary>A provider that also hands over the bar of the home screen that its step moves.</summary>
public abstract class BarProvider<T> : CongratulationProvider<T> where T : BarProvision
{
    public required ProgressBar ProgressBar { get; init; }

    protected override void OnProvide(T provision)
    {
        base.OnProvide(provision);
        provision.ProgressBar = ProgressBar;
    }
}
