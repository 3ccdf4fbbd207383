using Vantrel.Game.Home.Bars;
using Vantrel.Game.Home.Flows.Provisions;

namespace Vantrel.Game.Home.Celebrations.Steps.Providing;

/// <summary>The provision of a step that moves a bar of the home screen.</summary>
public abstract class BarProvision : CongratulationProvisionBase
{
    public ProgressBar? ProgressBar { get; set; }
}
