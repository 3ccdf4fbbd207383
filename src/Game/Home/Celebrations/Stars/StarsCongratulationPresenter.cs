/*
 * Turns the interactor's two calls into work for the loader and the presentation: showing makes
 * sure the template is loaded first, and closing only asks the loader to unload.
 */
using Vantrel.Game.Home.Celebrations.Filling;
using Vantrel.Game.Home.Celebrations.Steps.Providing;

namespace Vantrel.Game.Home.Celebrations.Stars;

public sealed class StarsCongratulationPresenter(IStarsCongratulationLoader loader, StarsCongratulationPresentation presentation)
    : IStarsCongratulationPresenter
{
    public void OnCongratulation(CongratulationChestResponse response)
    {
        loader.LoadIfNotLoaded();
        presentation.Show(response);
    }

    public void Close() => loader.UnloadAfterStop();
}
