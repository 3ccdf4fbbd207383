/*
 * Carries the state of one fill of the pack bar from the presenter to the view. Setting a property
 * is silent; Update is called once all are set.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public sealed class PackUnlockCongratulationPresentation : ObservablePresentation<PackUnlockCongratulationPresentation>
{
    /// <summary>
    /// False until the first response, which lets the view skip earlier notifications.
    /// </summary>
    public bool IsPlaying { get; set; }

    /// <summary>The share of the bar that is added.</summary>
    public float Progress { get; set; }

    public bool HideProgressBar { get; set; }

    public bool ResetProgressBar { get; set; }

    public int NextPackLevel { get; set; }

    protected override PackUnlockCongratulationPresentation Presentation => this;
}
