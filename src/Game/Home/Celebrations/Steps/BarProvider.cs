using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Steps;

/// <summary>The provision of a step that moves a bar of the home screen.</summary>
public abstract class BarProvision : CongratulationProvisionBase
{
    public ProgressBar? ProgressBar { get; set; }
}

/// <summary>Also hands over that bar.</summary>
public abstract class BarProvider<T> : CongratulationProvider<T> where T : BarProvision
{
    public required ProgressBar ProgressBar { get; init; }

    protected override void OnProvide(T provision)
    {
        base.OnProvide(provision);
        provision.ProgressBar = ProgressBar;
    }
}
