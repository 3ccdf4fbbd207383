/*
 * Turns the interactor's calls into presentation values and loader calls.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Racing.Advancing;

public sealed class MagicRaceProgressCongratulationPresenter(
    IMagicRaceProgressCongratulationLoader loader, MagicRaceProgressCongratulationPresentation presentation)
    : IMagicRaceProgressCongratulationPresenter
{
    /// <summary>
    /// One level becomes the text "+1".
    /// </summary>
    public void SetAddProgress(int levels) => presentation.Tip.Value = $"+{levels}";

    public void Congratulate()
    {
        // Loading is requested before the flag is set that makes a subscribed view play its
        // animation.
        loader.LoadIfNotLoaded();
        presentation.IsPlaying.Value = true;
    }

    public void Close() => loader.UnloadAfterStop();
}
