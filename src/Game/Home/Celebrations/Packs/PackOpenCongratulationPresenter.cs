/*
 * Turns the stages of the pack's opening into flags on the presentation, which are raised one by
 * one and not lowered here. Closing unloads the content first and only then publishes the close
 * message.
 */
using Vantrel.Game.Home.Celebrations.Steps.Providing;
using Vantrel.Game.Home.PackProgress;

namespace Vantrel.Game.Home.Celebrations.Packs;

public sealed class PackOpenCongratulationPresenter(IPackOpenCongratulationLoader loader, PackOpenCongratulationPresentation presentation)
    : IPackOpenCongratulationPresenter
{
    public void OnCongratulation()
    {
        loader.LoadIfNotLoaded();
        presentation.Show.Value = true;
    }

    public void OnTapToOpen() => presentation.Open.Value = true;

    public void OnTapToContinue() => presentation.Collect.Value = true;

    public void Close()
    {
        loader.UnloadAfterStop();
        PackCloseMessage.Instance.Publish();
    }
}
