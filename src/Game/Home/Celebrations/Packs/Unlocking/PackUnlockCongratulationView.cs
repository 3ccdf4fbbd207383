/*
 * Copies each announced state into the fill animation and starts it. The values are set before
 * Play, so the animation starts with those of the current response.
 */
using Vantrel.Game.Home.Flows;

namespace Vantrel.Game.Home.Celebrations.Packs.Unlocking;

public sealed class PackUnlockCongratulationView : ObserverView<PackUnlockCongratulationPresentation>
{
    public required PackUnlockCongratulationAnimation PackUnlockAnimation { get; init; }

    protected override void OnPresentationNext(PackUnlockCongratulationPresentation presentation)
    {
        // A notification that comes before any response holds only default values, and must not
        // start a fill.
        if (!presentation.IsPlaying)
            return;

        PackUnlockAnimation.FillProgress = presentation.Progress;
        PackUnlockAnimation.HideProgressBar = presentation.HideProgressBar;
        PackUnlockAnimation.ResetProgressBar = presentation.ResetProgressBar;
        PackUnlockAnimation.NextPackLevel = presentation.NextPackLevel;
        PackUnlockAnimation.Play();
    }
}
